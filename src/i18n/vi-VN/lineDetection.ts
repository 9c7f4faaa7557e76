/*
 * Holds the Vietnamese texts for checking a connection line: buttons, progress notices and four
 * kinds of failure. Most of the wording is plain strings, while the progress notices and the host
 * failure's message go through the imported builders once, when the module loads.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * In the host message slot 0 is the current IP and slot 1 the version number; the tag gets these
 * numbers as values, so they must stay with their labels when the sentence is reworded.
 */
export const lineDetection = {
  experience: 'Trải nghiệm ngay',
  retry: 'Nhấp để thử lại',
  checkDetail: 'Xem chi tiết',
  close: 'Đóng',
  checking: liveVoice('Đang tiếp nhận đường truyền cho bạn， vui lòng chờ...'),
  checkingSuccess: liveVoice('Đường truyền kiểm tra thành công，đang vào...'),
  entering: liveVoice('đang vào...'),
  skip: builder`Nhảy qua sau ${0}`,
  error: {
    network: {
      title: 'Kết nối mạng thất bại',
      message: 'Kết nối mạng thất bại, vui lòng kiểm tra kết nối mạng rồi thử lại!',
    },
    line: {
      title: 'Lấy đường truyền thất bại',
      message: 'Lấy đường truyền thất bại, vui lòng kiểm tra kết nối mạng rồi thử lại!',
    },
    host: {
      title: 'Kết nối máy chủ thất bại',
      message: faultReport(
        builder`Đã xảy ra lỗi không xác định, vui lòng liên hệ với dịch vụ CSKH và cung cấp thông tin sau:\n ip hiện tại :${0}\n số phiên bản :v${1}`,
        'nhận thất bại',
      ),
    },
    checkDo: {
      title: 'Kiểm tra đường truyền thất bại',
      message: 'Kiểm tra đường truyền thất bại, vui lòng kiểm tra kết nối mạng rồi thử lại!',
    },
  },
};
