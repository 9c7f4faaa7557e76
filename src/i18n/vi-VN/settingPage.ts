/**
 * Holds the Vietnamese labels of a settings menu, from terms and log-out to sound and version
 * check.
 */
export const settingPage = {
  setUp: 'Cài đặt',
  aboutUs: 'Về chúng tôi',
  registrationTerms: 'Điều khoản đăng ký',
  logOut: 'Đăng xuất',
  knocks: 'Khóa hình vẽ',
  voice: 'Âm thanh',
  push: 'Thông báo đẩy',
  checkVersion: 'Kiểm duyệt APP:',
  alreadyNew: 'Đã là phiên bản mới nhất',
  findNewUseVersion: 'Phát hiện phiên bản mới có sẵn',
};
