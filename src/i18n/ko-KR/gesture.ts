/*
 * Holds the Korean wording for the unlock pattern: drawing, confirming and clearing it, and
 * falling back on the login password.
 */
import { builder } from '../builder';

/**
 * Only the attempts left are passed in, so 3 gives 3번의. The 4 points and 30 seconds are written
 * out and have to follow the limits used by the code.
 */
export const gesture = {
  cleanGesture: '손동작 비밀번호 삭제',
  drawGesture: '잠금 해제 패턴을 그려주세요',
  forgetGesture: '손동작 비밀번호를 잊으셨나요?',
  password: '로그인 비밀번호',
  passwordPlaceholder: '로그인 비밀번호를 입력하세요',
  verifyPassword: '로그인 비밀번호 인증',
  passwordTips:
    '인증을 위해 로그인 비밀번호를 입력하세요. 손동작 비밀번호를 설정한 계정으로만 재설정할 수 있습니다',
  nextStep: '다음',
  forgetPassword: '비밀번호를 잊으셨나요?',
  toastPasswordRequired: '로그인 비밀번호를 입력하세요',
  toastReLogin: '시도 횟수를 모두 사용했습니다. 다시 로그인해주세요',
  toastCustomerError: '네트워크 오류이거나 고객 서비스 링크가 설정되지 않았습니다',
  setGesture: '새 패턴을 그려주세요',
  setGestureTitle: '손동작 비밀번호 설정',
  confirmGesture: '손동작 비밀번호를 확인해주세요',
  toastPointsRequired: '최소 4개의 점을 선택해주세요',
  toastSetSuccess: '비밀번호 설정 성공',
  toastPasswordNoMatch: '두 비밀번호가 일치하지 않습니다. 다시 설정해주세요',
  toastLaterTry: '손동작 비밀번호 오류, 30초 후 다시 시도해주세요',
  onlineService: '온라인 고객 서비스',
  restGestureTimes: builder`비밀번호 오류，${0}번의 입력 기회 남음`,
  restLoginTimes: builder`로그인 비밀번호 오류, ${0}번의 재시도 기회 남음`,
};
