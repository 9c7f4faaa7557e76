/**
 * Holds the Korean wording for entering a game, its menu and its dialogs; several keys share 나가기
 * but belong to separate buttons.
 */
export const enterGame = {
  enterGame: '사장님, 좋은 기운을 모으는 중입니다',
  menuView: {
    refresh: '새로고침',
    outTo: '나가기',
    collection: '저장',
    shouldQuit: '나가시겠습니까?',
    exit: '나가기',
    screen: '화면 전환',
    quit: '나가기',
  },
  gameRatioTip: {
    tip: '알림',
    content: '이 게임은 환율이 적용됩니다',
    enter: '확인',
    cancel: '나가기',
  },
  gameAmountTip: {
    title: '게임으로 이체할 금액',
    subTitle: '이체',
    amountPlaceholder: '금액을 입력하세요',
  },
};
