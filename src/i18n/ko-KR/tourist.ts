/**
 * Holds the Korean wording shown to guest accounts, from refusals and the risk warning to the
 * upgrade message. riskSubTitle and riskSubTitle0 quote the button texts of account and riskTitle,
 * so renaming a button means changing its quotation too. The three successfulContent texts carry
 * their own numbers and must keep their order.
 */
export const tourist = {
  depositMsg: '계정에 보안 비밀번호가 설정되지 않았습니다. 먼저 설정해주세요.',
  withdrawMsg:
    '죄송합니다. 방문자 계정은 인출할 수 없습니다. 계정 보안을 위해 정식 계정으로 업그레이드해주세요.',
  account: '계정 업그레이드',
  setting: '설정하기',
  updateLoginPwd:
    '죄송합니다. 방문자 계정은 로그인 비밀번호를 변경할 수 없습니다. 계정 보안을 위해 정식 계정으로 업그레이드해주세요.',
  cancel: '취소',
  updateSecurityPassword:
    '죄송합니다. 방문자 계정은 보안 비밀번호를 변경할 수 없습니다. 계정 보안을 위해 정식 계정으로 업그레이드해주세요.',
  title: '알려드립니다',
  warningTitle: '위험 알림',
  successfulTitle: '축하합니다, 계정이 업그레이드되었습니다!',
  riskContent:
    '\t안녕하세요! 방문자 모드는 신규 플레이어가 사이트를 체험하기 위한 것입니다. 방문자 계정으로 입출금 등 자금을 거래하시거나 방문자 계정 정보를 잊으시면 자금을 되찾을 수 없습니다. 자금 보호를 위해 다음 방법 중 하나를 권장합니다:',
  riskSubTitle: '\t아래 "계정 업그레이드"를 클릭하여 정식 계정으로 업그레이드하세요',
  riskSubTitle0: '\t또는 아래 "계정 복사"를 클릭하여 방문자 계정 정보를 복사하고 직접 보관하세요.',
  riskTitle: '계정 복사',
  risk: '존경하는',
  guest: '방문자',
  absent: '오늘 하루 보지 않기',
  successful: '축하합니다, 계정이 업그레이드되었습니다!',
  successfulSubTitle: '다음 혜택을 누리실 수 있습니다:',
  successfulContent: '1. 이체 없이 더 빠르게;',
  successfulContent0: '2.언제 어디서나 혜택을 받으세요;',
  successfulContent1: '3. 더 많은 혜택 이벤트에 참여할 수 있습니다.',
  close: '닫기',
  jumpThirdAppTitle: '지금 APP을 다운로드하고 최고의 화면을 경험하세요',
  startApp: '지금 APP 실행',
  startH5: '브라우저로 즐기기',
  onlineService: '온라인 고객 서비스',
  copySuccess: '복사 성공',
};
