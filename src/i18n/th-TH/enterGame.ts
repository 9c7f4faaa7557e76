/**
 * Holds the Thai texts around starting a game: the waiting line, the menu, and the notices on
 * exchange rate and transfer amount.
 */
export const enterGame = {
  enterGame: 'กำลังเรียกโชคให้ท่าน',
  menuView: {
    refresh: 'รีเฟรช',
    outTo: 'ออก',
    collection: 'เกมโปรด',
    shouldQuit: 'ต้องการออกหรือไม่?',
    exit: 'ออก',
    screen: 'หมุนจอ',
    quit: 'ออก',
  },
  gameRatioTip: {
    tip: 'แจ้งเตือน',
    content: 'เกมนี้จะแปลงเงินของท่านตามอัตราแลกเปลี่ยน',
    enter: 'ยืนยัน',
    cancel: 'ออก',
  },
  gameAmountTip: {
    title: 'จำนวนเงินที่โอนเข้าเกม',
    subTitle: 'โอนเข้า',
    amountPlaceholder: 'กรุณาใส่จำนวนเงิน',
  },
};
