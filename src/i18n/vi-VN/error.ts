/**
 * Holds the Vietnamese error texts, with general ones at the top level and the others grouped by
 * numeric code. A code without a group, such as 309, gives undefined, so a caller has to check
 * before reading a text from it. The groups also differ inside: 404 adds texts for a missing page,
 * 801 has a title and a button, and 605 and 606 have no `errorToast`. The sentence about the unset
 * support link is written out in both 606 and 607, so a new wording must go into each.
 */
export const error = {
  onlineService: 'Hỗ trợ trực tuyến',
  returnIndex: 'Về trang chủ',
  errorToast: 'Rất xin lỗi, tải quá thời gian, vui lòng quay lại trang trước hoặc làm mới để thử lại',
  303: { errorToast: 'Mạng lỗi，vui lòng đổi sang đường truyền khác hoặc thử tải lại trang' },
  400: { errorToast: 'Tham số yêu cầu không đúng' },
  404: {
    errorToast: 'Địa chỉ yêu cầu không tồn tại',
    pageDoesNotExist: 'Rất xin lỗi, không tìm thấy trang',
    contactCustomerService: 'Vui lòng về trang chủ và thử lại',
  },
  500: { errorToast: 'Dịch vụ gặp sự cố' },
  502: { errorToast: 'Mạng lỗi，vui lòng thay đổi đường truyền hoặc thử tải lại trang' },
  603: { errorToast: 'Mạng lỗi，vui lòng thay đổi đường truyền hoặc thử tải lại trang' },
  605: {
    blockingAccess: 'Khu vực của bạn bị cấm truy cập 603',
    unableService:
      'Khu vực của bạn không nằm trong phạm vi phục vụ, chúng tôi tạm thời không thể phục vụ bạn!',
    ipAddress: 'Địa chỉ IP: ',
  },
  606: {
    kickedOut: 'Bạn đã bị đăng xuất...',
    forcedPlayContactService:
      'Tài khoản của bạn có thể đã đăng nhập ở nơi khác hoặc không thao tác trong thời gian dài nên đã bị đăng xuất. Nếu có thắc mắc, vui lòng liên hệ CSKH.',
    onlineService: 'Hỗ trợ trực tuyến',
    notSetService: 'Xin lỗi, chưa thiết lập liên kết CSKH, vui lòng thử lại sau',
  },
  607: {
    errorToast: 'Gửi trùng lặp',
    suspendAccess: 'Trang web đang bảo trì, tạm dừng truy cập',
    systemUpgradeCustomerService:
      'Xin lỗi！Chương trình đang nâng cấp，hiện tạm dừng truy cập，vui lòng chờ đợi！Nếu có thắc mắc，vui lòng liên hệ hỗ trợ trực tuyến.',
    notSetService: 'Xin lỗi, chưa thiết lập liên kết CSKH, vui lòng thử lại sau',
    onlineService: 'Hỗ trợ trực tuyến',
  },
  801: {
    errorToast: 'Kết nối quá thời gian',
    title: 'Rất xin lỗi, tải quá thời gian',
    content: 'Vui lòng nhấp để thử lại',
    btnTxt: 'Thử lại',
  },
};
