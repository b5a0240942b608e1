import type { OwnTexts } from './translation'

export default {
  login: {
    login: 'Đăng Nhập',
    phonePlaceholder: 'Số Điện Thoại',
    passwordPlaceholder: 'Mật Khẩu',
    passwordSetPlaceholder: 'Nhập mật khẩu mới',
    passwordResetPlaceholder: 'Nhập mật khẩu mới',
    rememberPassword: 'Lưu mật khẩu',
    forgetPassword: 'Quên mật khẩu',
    smsCodePlaceholder: 'Mã xác nhận',
    sendSmsCode: 'Lấy mã',
    agreement1: 'Bằng cách nhấn tiếp tục, bạn đồng ý với',
    agreement2: 'và',
    userTerms: ' Điều khoản sử dụng, ',
    privacyPolicy: ' Chính sách riêng tư ',
    childrenPrivacy: ' Chính sách quyền riêng tư của trẻ em ',
    forgetPasswordPageTitle: 'Lấy lại mật khẩu',
    passwordResetTips: '6-30 ký tự chữ và số',
    passwordResetSuccess: 'Đặt lại mật khẩu thành công',
    emailPlaceholder: 'Nhập emai/ số điện thoại',
    emailRegister: 'Người dùng mới? Đăng ký ngay',
    emailVerifyTip: 'Mã xác nhận đã được gửi. Vui lòng kiểm tra email tới từ Zarvo',
    emailRegisterPageTitle: 'Đăng ký',
    phoneVerifyTip: 'Mã xác nhận đã được gửi đến điện thoại của bạn',
    registerSuccess: 'Thành công',
  },
  homeAgreementModal: {
    content_5: 'The authorization of the Policy can be modified by path “My Profile-Settings- System Permissions”',
  },
} satisfies OwnTexts
