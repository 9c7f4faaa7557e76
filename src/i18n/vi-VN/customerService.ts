/*
 * Supplies the Vietnamese texts of the customer service screen, with slots for account, device and
 * version values.
 */
import { builder } from '../builder';

/**
 * The colons before the slots are full-width and carry their own spacing, so no space follows
 * them. The V in `appVersion` is text, so the version is passed without one.
 */
export const customerService = {
  deviceInformation: 'Thông tin thiết bị',
  customer: 'CSKH',
  screenCapture: 'Chụp màn hình',
  errorInfo: 'Không được phép truy cập. Vui lòng vào [Cài đặt]-[Cấp quyền ứng dụng]- khởi động [XX Ứng dụng]',
  notSetService: 'Xin lỗi, chưa thiết lập liên kết CSKH, vui lòng thử lại sau',
  account: builder`Tài khoản hội viên：${0}`,
  loginIP: builder`IP đăng nhập：${0} ${1}`,
  phoneModel: builder`Loại hình điện thoại：${0}`,
  phoneSystemVersion: builder`Phiên bản điện thoại hệ thống：${0}`,
  appVersion: builder`Phiên bản APP：V${0}${1}`,
  currentTime: builder`Thời gian hiện tại：${0}`,
  ipAddress: 'Địa chỉ IP',
  deviceModel: 'Mã thiết bị',
};
