export const enterGame = {
  enterGame: 'บอส กำลังรวบรวมโชคดีให้ท่าน',
  menuView: {
    refresh: 'รีเฟรช',
    outTo: 'ออก',
    collection: 'เก็บ',
    shouldQuit: 'ต้องการออกหรือไม่?',
    exit: 'ออก',
    screen: 'หมุนจอ',
    quit: 'ออก',
  },
  gameRatioTip: {
    tip: 'แจ้งเตือน',
    content: 'เกมนี้จะมีการแปลงอัตราแลกเปลี่ยน',
    enter: 'ยืนยัน',
    cancel: 'ออก',
  },
  gameAmountTip: {
    title: 'จำนวนเงินที่โอนเข้าเกม',
    subTitle: 'โอนเข้า',
    amountPlaceholder: 'กรุณาใส่จำนวนเงิน',
  },
};
