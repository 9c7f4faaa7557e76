/*
 * Gives the Vietnamese texts for drawing, confirming and resetting an unlock pattern, and for the
 * login password check that goes with it.
 */
import { builder } from '../builder';

/**
 * Two limits are typed into the texts, at least 4 points in `toastPointsRequired` and 30 seconds
 * in `toastLaterTry`, so they have to be changed along with the code that enforces them. The tries
 * left come in through slot 0, with the pattern and the login password each having a text of their
 * own.
 */
export const gesture = {
  cleanGesture: 'Xóa mật khẩu hình vẽ',
  drawGesture: 'Vui lòng vẽ hình mở khóa',
  forgetGesture: 'Quên mật khẩu hình vẽ?',
  password: 'Mật khẩu đăng nhập',
  passwordPlaceholder: 'Vui lòng nhập mật khẩu đăng nhập',
  verifyPassword: 'Xác minh mật khẩu đăng nhập',
  passwordTips:
    'Vui lòng nhập mật khẩu đăng nhập để xác minh, chỉ tài khoản đã thiết lập mật khẩu hình vẽ mới có thể đặt lại',
  nextStep: 'Tiếp theo',
  forgetPassword: 'Quên mật khẩu?',
  toastPasswordRequired: 'Vui lòng nhập mật khẩu đăng nhập',
  toastReLogin: 'Bạn đã dùng hết số lần thử cho phép，vui lòng đăng nhập lại!',
  toastCustomerError: 'Mạng lỗi hoặc chưa thiết lập liên kết CSKH',
  setGesture: 'Vui lòng vẽ hình mở khóa mới',
  setGestureTitle: 'Thiết lập mật khẩu hình vẽ',
  confirmGesture: 'Vui lòng xác nhận mật khẩu hình vẽ',
  toastPointsRequired: 'Vui lòng vẽ ít nhất 4 điểm liên kết',
  toastSetSuccess: 'Thiết lập mật khẩu thành công',
  toastPasswordNoMatch: 'Mật khẩu hai lần không khớp, vui lòng thiết lập lại',
  toastLaterTry: 'Mật khẩu hình vẽ không đúng，vui lòng nhập lại sau 30 giây',
  onlineService: 'Hỗ trợ trực tuyến',
  restGestureTimes: builder`Lỗi thao tác, vẫn còn có thể nhập ${0} lần`,
  restLoginTimes: builder`Mật khẩu đăng nhập không chính xác, bạn còn có thể thử lại ${0} lần`,
};
