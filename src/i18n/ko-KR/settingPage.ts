/**
 * Holds the Korean labels of the settings screen; differences lists its gaps.
 */
export const settingPage = {
  setUp: '설정',
  aboutUs: '회사 소개',
  registrationTerms: '가입 약관',
  logOut: '로그아웃',
  knocks: '잠금화면 패턴',
  voice: '소리',
  push: '푸시 알림',
  checkVersion: '버전 확인',
  alreadyNew: '이미 새 버전입니다',
  findNewUseVersion: '새 버전이 사용 가능합니다.',
};
