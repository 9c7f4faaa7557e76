/*
 * Holds the Korean wording for customer service and the device details shown with it, most of them
 * builders that append a value to a label.
 */
import { builder } from '../builder';

/**
 * loginIP puts a space between its two values; appVersion puts none.
 */
export const customerService = {
  deviceInformation: '장비 정보',
  customer: '고객 서비스',
  screenCapture: '화면 캡처',
  errorInfo: '읽기/쓰기 권한이 없습니다. [설정]-[응용 권한]-[XX응용]에서 허용해주세요',
  notSetService: '죄송합니다. 고객 서비스 링크가 설정되지 않았습니다. 잠시 후 다시 시도해주세요',
  account: builder`회원 계정：${0}`,
  loginIP: builder`로그인 IP：${0} ${1}`,
  phoneModel: builder`핸드폰 모델：${0}`,
  phoneSystemVersion: builder`모바일 운영체제 버전：${0}`,
  appVersion: builder`APP 버전：V${0}${1}`,
  currentTime: builder`현재 시간：${0}`,
  ipAddress: 'IP 주소',
  deviceModel: '장비 번호',
};
