/**
 * Holds the Vietnamese texts for guest accounts: refusals, a risk warning and the good news after
 * an upgrade. Several keys are pieces of one longer text: riskContent announces two ways out,
 * which riskSubTitle and riskSubTitle0 then describe, and successfulSubTitle introduces the three
 * successfulContent lines. Those lines carry their numbers 1 to 3 inside the strings, so adding or
 * dropping one means renumbering by hand. The two ways quote button labels literally, riskSubTitle
 * the text of account and riskSubTitle0 that of riskTitle, so a renamed button has to be changed
 * in both places.
 */
export const tourist = {
  depositMsg: 'Tài khoản của bạn chưa thiết lập mật khẩu bảo mật，vui lòng thiết lập trước.',
  withdrawMsg:
    'Xin lỗi, tài khoản khách không thể rút tiền. Để bảo vệ tài khoản, vui lòng nâng cấp lên tài khoản chính thức.',
  account: 'Nâng cấp tài khoản',
  setting: 'Thiết lập ngay',
  updateLoginPwd:
    'Xin lỗi, tài khoản khách không thể đổi mật khẩu đăng nhập. Để bảo vệ tài khoản, vui lòng nâng cấp lên tài khoản chính thức.',
  cancel: 'Hủy',
  updateSecurityPassword:
    'Xin lỗi，tài khoản khách không thể đổi mật khẩu bảo mật，để bảo vệ tài khoản，vui lòng nâng cấp lên tài khoản chính thức.',
  title: 'Nhắc nhở',
  warningTitle: 'Cảnh báo rủi ro',
  successfulTitle: 'Chúc mừng, tài khoản của bạn đã nâng cấp thành công!',
  riskContent:
    '\tXin chào! Chế độ khách chỉ dành cho người chơi mới trải nghiệm. Nếu dùng tài khoản khách để nạp, rút tiền hoặc giao dịch khác, hoặc quên thông tin tài khoản khách, tiền trong tài khoản sẽ không thể lấy lại. Để bảo đảm an toàn cho tiền của bạn, nên chọn một trong hai cách sau:',
  riskSubTitle: '\tNhấp "Nâng cấp tài khoản" bên dưới để nâng cấp lên tài khoản chính thức',
  riskSubTitle0:
    '\t Hoặc nhấp "Sao chép tài khoản" bên dưới để sao chép và tự lưu lại thông tin đăng nhập của tài khoản khách.',
  riskTitle: 'Sao chép tài khoản',
  risk: 'Khách hàng thân mến',
  guest: ' Khách du lịch',
  absent: 'Không nhắc lại hôm nay',
  successful: 'Xin chúc mừng! Tài khoản nâng cấp thành công！',
  successfulSubTitle: 'Bạn sẽ được hưởng các quyền lợi sau:',
  successfulContent: '1. Chuyển tiền miễn phí nhanh hơn;',
  successfulContent0: '2. Có thể nhận những ưu đãi bất cứ lúc nào và bất cứ nơi đâu;',
  successfulContent1: '3. Được tham gia các nhiều hoạt động ưu đãi hơn.',
  close: 'Đóng',
  jumpThirdAppTitle: 'Tải ngay APP tận hưởng những trải nghiệm tuyệt vời! ',
  startApp: 'Khởi động ngay APP',
  startH5: 'Lập tức trải nghiệm H5',
  onlineService: 'Hỗ trợ trực tuyến',
  copySuccess: 'Sao chép thành công',
};
