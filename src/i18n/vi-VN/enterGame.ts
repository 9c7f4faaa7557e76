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
    content: 'Trò chơi này sẽ quy đổi tỷ giá',
    enter: 'Xác nhận',
    cancel: 'Rời khỏi',
  },
  gameAmountTip: {
    title: 'Chuyển tiền vào trò chơi',
    subTitle: 'Chuyển vào',
    amountPlaceholder: 'Vui lòng nhập số tiền',
  },
};
