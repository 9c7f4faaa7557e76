/**
 * Holds the Traditional Chinese error texts, general ones by name and the others under numeric
 * codes. Which texts a code has differs: 404 adds two for a lost page, while 605 and 606 have no
 * errorToast. 606 and 607 share this one string.
 */
const noService = '很抱歉，未設置客服鏈接，請稍後再試';

/**
 * 502 and 603 have the same wording in separate literals, so a change to one leaves the other as
 * it was. A code without an entry here gives undefined.
 */
export const error = {
  onlineService: '在線客服',
  returnIndex: '返回首頁',
  errorToast: '非常抱歉，加載超時了，請返回上一頁或刷新重試',
  303: { errorToast: '網路檢測異常，請重新啟動應用程式' },
  400: { errorToast: '請求參數錯誤' },
  404: {
    errorToast: '請求的地址不存在',
    pageDoesNotExist: '非常抱歉，頁面失聯了',
    contactCustomerService: '請返回首頁重試',
  },
  500: { errorToast: '服務異常' },
  502: { errorToast: '網絡異常，請更換網絡或刷新頁面重試' },
  603: { errorToast: '網絡異常，請更換網絡或刷新頁面重試' },
  605: {
    blockingAccess: '您所在的地區禁止訪問605',
    unableService: '由於您所在的地不在我們的服務允許範圍內，我們暫時無法為您服務！',
    ipAddress: 'IP地址:',
  },
  606: {
    kickedOut: '您已被踢出...',
    forcedPlayContactService:
      '您的帳號有可能在另外一個地點登錄或帳號長時間未進行任何操作，您被強制踢出如果有什麼疑問，請聯繫我們的客服。',
    onlineService: '在線客服',
    notSetService: noService,
  },
  607: {
    errorToast: '重複提交',
    suspendAccess: '網站維護中，暫停訪問',
    systemUpgradeCustomerService:
      '抱歉！本系統程序升級，將暫停訪問，敬請期待！如有什麼疑問，請聯繫我們的客服。',
    notSetService: noService,
    onlineService: '在線客服',
  },
  801: {
    errorToast: '連接超時',
    title: '非常抱歉，加載超時了',
    content: '請點擊重試',
    btnTxt: '重試',
  },
};
