/**
 * Holds the Korean wording for failures, grouped under the number of the error beside a few
 * general texts. Groups carry different keys, so a caller cannot treat them alike. The two groups
 * that mention a missing customer service link share this one constant, which keeps their wording
 * equal.
 */
const noService = '죄송합니다. 고객 서비스 연결이 설정되지 않았습니다. 잠시 후 다시 시도해주세요.';

/**
 * 502 and 603 hold equal texts as separate copies, so a change to one leaves the other behind. 605
 * and 606 have no errorToast, and reading it there gives undefined.
 */
export const error = {
  onlineService: '온라인 고객 서비스',
  returnIndex: '메인페이지로 돌아가기',
  errorToast: '죄송합니다. 로딩 시간이 초과되었습니다. 이전 화면으로 돌아가시거나 다시 시도해주세요',
  303: { errorToast: '네트워크 검사 오류, APP을 다시 실행하세요' },
  400: { errorToast: '요청 파라미터 오류' },
  404: {
    errorToast: '요청하신 주소가 존재하지 않습니다',
    pageDoesNotExist: '죄송합니다. 페이지 연결이 끊어졌습니다',
    contactCustomerService: '메인화면으로 돌아가 다시 시도해주세요',
  },
  500: { errorToast: '서비스 오류' },
  502: { errorToast: '네트워크 오류, 네트워크 회선을 변경하시거나 화면을 새로고침하여 다시 시도해주세요' },
  603: { errorToast: '네트워크 오류, 네트워크 회선을 변경하시거나 화면을 새로고침하여 다시 시도해주세요' },
  605: {
    blockingAccess: '당신이 계신 지역은 605방문이 금지된 지역입니다',
    unableService: '현재 지역은 저희의 서비스 허용 범위가 아니므로 서비스를 제공해 드릴 수 없습니다!',
    ipAddress: 'IP주소',
  },
  606: {
    kickedOut: '퇴장 당하였습니다',
    forcedPlayContactService:
      '당신의 계정은 다른 지역에서 현재 로그인 되었거나 계정이 장시간 동안 동작하지 않아 강제로 퇴장 당하셨습니다. 만일 문의 사항이 있으실 시 고객 서비스 센터로 문의 주시기 바랍니다.',
    onlineService: '온라인 고객 서비스',
    notSetService: noService,
  },
  607: {
    errorToast: '다시 제출',
    suspendAccess: '웹사이트 유지보수 중, 접근 중지',
    systemUpgradeCustomerService:
      '죄송합니다！현재 해당 시스템의 업그레이드로 인해 이용이 중지되었습니다. 더 나은 서비스를 기대해주세요! 문의 사항이 있으실 시 고객 서비스 센터로 문의 주시기 바랍니다.',
    notSetService: noService,
    onlineService: '온라인 고객 서비스',
  },
  801: {
    errorToast: '연결 시간 초과',
    title: '로드 시간이 초과되었습니다',
    content: '클릭하여 다시 시도합니다',
    btnTxt: '다시 시도',
  },
};
