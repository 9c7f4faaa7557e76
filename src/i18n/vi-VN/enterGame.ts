/**
 * Holds the Vietnamese texts around starting a game: the waiting line, the menu, and the notices
 * on exchange rate and transfer amount.
 */
export const enterGame = {
  enterGame: 'Đang gom may mắn cho bạn',
  menuView: {
    refresh: 'Làm mới',
    outTo: 'Thoát',
    collection: 'Yêu thích',
    shouldQuit: 'Bạn có muốn thoát không?',
    exit: 'Thoát',
    screen: 'Xoay',
    quit: 'Thoát',
  },
  gameRatioTip: {
    tip: 'Nhắc nhở',
    content: 'Tiền của bạn sẽ được quy đổi theo tỷ giá khi vào trò chơi này',
    enter: 'Xác nhận',
    cancel: 'Rời khỏi',
  },
  gameAmountTip: {
    title: 'Chuyển tiền vào trò chơi',
    subTitle: 'Chuyển vào',
    amountPlaceholder: 'Vui lòng nhập số tiền',
  },
};
