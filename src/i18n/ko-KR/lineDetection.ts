/*
 * Holds the Korean wording for finding a working line at start-up, with progress texts wrapped by
 * liveVoice and failures split into title and message.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * The host message takes the address first and the version second; faultReport also gets a
 * separate text saying that fetching failed.
 */
export const lineDetection = {
  experience: '지금 체험',
  retry: '클릭하여 재시도',
  checkDetail: '상세 보기',
  close: '닫기',
  checking: liveVoice('회선을 획득중입니다. 잠시만 기다려주세요…'),
  checkingSuccess: liveVoice('회선 체크에 성공하였습니다. 현재 입장하는 중입니다…'),
  entering: liveVoice('입장하는 중…'),
  skip: builder`${0}후 스킵`,
  error: {
    network: {
      title: '인터넷 연결 실패',
      message: '인터넷에 연결하지 못했습니다. 네트워크 연결을 확인한 후 다시 시도해주세요!',
    },
    line: {
      title: '회선 획득 실패',
      message: '회선을 획득하지 못했습니다. 네트워크 연결을 확인한 후 다시 시도해주세요!',
    },
    host: {
      title: '서버 연결 실패',
      message: faultReport(
        builder`알수없는 오류 발생，온라인 고객센터에 연락하시어 다음의 정보를 제공해주세요:\n현재ip:${0}\n버전 번호:v${1}`,
        '획득 실패',
      ),
    },
    checkDo: {
      title: '연결 테스트 실패',
      message: '연결 테스트에 실패했습니다. 네트워크 연결을 확인한 후 다시 시도해주세요!',
    },
  },
};
