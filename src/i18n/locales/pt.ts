import type { OwnTexts } from './translation'

export default {
  login: {
    phonePlaceholder: 'Telefone',
    passwordPlaceholder: 'Senha',
    passwordSetPlaceholder: 'Nova senha',
    passwordResetPlaceholder: 'Nova senha',
    rememberPassword: 'Lembrar senha',
    forgetPassword: 'Esqueci a senha',
    smsCodePlaceholder: 'Código de verificação',
    sendSmsCode: 'Receber código',
    agreement1: 'Ao continuar, você concorda com os',
    agreement2: 'e',
    userTerms: ' termos de uso, ',
    privacyPolicy: ' política de privacidade ',
    childrenPrivacy: ' Política de privacidad para niños ',
    forgetPasswordPageTitle: 'Recuperar senha',
    passwordResetTips: '6-30 letras ou numeros',
    passwordResetSuccess: 'Senha resetada com sucesso',
    emailPlaceholder: 'Entre com e-mail / numero de telefone',
    emailRegister: 'Novo usuário? Registre-se agora',
    emailVerifyTip: 'O código de verificação foi enviado. Por favor preste atenção no e-mail da Zarvo.',
    emailRegisterPageTitle: 'Registre-se',
    phoneVerifyTip: 'O código de verificação foi enviado para o seu celular.',
    registerSuccess: 'Sucesso',
  },
  homeAgreementModal: {
    content_5: 'The authorization of the Policy can be modified by path “My Profile-Settings- System Permissions”',
  },
} satisfies OwnTexts
