/*
 * Holds the texts that Indonesian has of its own, nearly all for signing in and registering. Keys
 * that are not listed still give a text: `common:fourStudent` reads `1 : 4` in Indonesian without
 * standing here.
 */
import type { OwnTexts } from './translation'

/**
 * The links of the agreement carry their own spaces and a comma, so trimming them would run the
 * joined sentence together. The 6 to 30 characters named for a new password agree with the
 * `password` rule, which refuses 5 and 31.
 */
export default {
  login: {
    login: 'Masuk',
    phonePlaceholder: 'No. Handphone',
    passwordPlaceholder: 'Kata sandi',
    passwordSetPlaceholder: 'Masukan kata sandi baru',
    passwordResetPlaceholder: 'Masukan kata sandi baru',
    rememberPassword: 'Ingat kata sandi',
    forgetPassword: 'Lupa kata sandi',
    smsCodePlaceholder: 'Dapatkan kode verifikasi',
    sendSmsCode: 'Dapatkan kode',
    agreement1: 'dengan menekan teruskan, anda akan dialihkan ke halaman',
    agreement2: 'dan',
    userTerms: ' Ketentuan Pengguna, ',
    privacyPolicy: ' Kebijakan privasi ',
    childrenPrivacy: ' Kebijakan Privasi Anak-anak ',
    forgetPasswordPageTitle: 'Dapatkan kembali kata sandi',
    passwordResetTips: '6-30 kata atau nomor',
    passwordResetSuccess: 'kata sandi telah berhasil diubah',
    emailPlaceholder: 'Masukan email/No. Handphone',
    emailRegister: 'Pengguna baru? Daftar sekarang',
    emailVerifyTip: 'Kode Verifikasi telah di kirim, mohon periksa Email di kotak masuk dari Zarvo.',
    emailRegisterPageTitle: 'Daftar',
    phoneVerifyTip: 'Kode Verifikasi telah dikirim ke handphone Anda.',
    registerSuccess: 'Berhasil',
  },
  homeAgreementModal: {
    content_5: 'The authorization of the Policy can be modified by path “My Profile-Settings- System Permissions”',
  },
} satisfies OwnTexts
