/**
 * Holds the Thai labels of the settings page; `alreadyNew` ends in a colon, ready for a version.
 */
export const settingPage = {
  setUp: 'ตั้งค่า',
  aboutUs: 'เกี่ยวกับเรา',
  registrationTerms: 'ข้อตกลงการสมัคร',
  logOut: 'ออกจากระบบ',
  knocks: 'ล็อคหน้าจอด้วยลายเส้น',
  voice: 'เสียง',
  push: 'การแจ้งเตือน',
  checkVersion: 'ตรวจสอบเวอร์ชั่น',
  alreadyNew: 'เป็นเวอร์ชั่นล่าสุดแล้ว:',
  findNewUseVersion: 'พบเวอร์ชั่นใหม่',
};
