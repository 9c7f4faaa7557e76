import type { Area } from '../Area';
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

const progress = dayProgress({
  both: builder`आज डिपाज़िट किए गए ${0}，सट्टेबाजी पूरा हो गया है${1}`,
  deposit: builder`आज डिपाज़िट किए गए ${0}`,
  bets: builder`आज सट्टेबाजी पूरा हो गया है।${0}`,
});

export const vip: Area<'vip'> = {
  title: 'VIP अधिकार',
  levelPrivilege: 'स्तर के अधिकार',
  vipDetail: 'VIP विवरण',
  success: 'आवेदन सफल रहा!',
  totalDepositAmount: 'कुल डिपोजिट',
  totalEffectiveAmount: 'कुल वैध बेटिंग',
  targetDeposit: 'डिपोजिट का लक्ष्य',
  targetEffectiveStake: 'वैध बेटिंग का लक्ष्य',
  levelRewards: 'स्तर के इनाम',
  toBet: 'बेट लगाएँ',
  complete: 'पूरा हुआ',
  privilege: {
    initGrad: 'आपका VIP सफ़र अभी शुरू हुआ है, आपके अधिकारों की गणना हो रही है।',
    maxGrad: 'बहुत बढ़िया, आप सबसे ऊँचे VIP स्तर पर पहुँच गए हैं!',
    todayDepositedAndBet: (day) => progress(day).replaceAll('color: ', 'color:  '),
    currentGradReward: builder`प्रिय ${0} खिलाड़ी, आपका मौजूदा अधिकार और लाभ`,
    nextGradReward: builder`अपग्रेड ${0},नीचे दिए गए अधिकार का लाभ ले सकते`,
    vip_promotion: 'अपग्रेड बोनस',
    vip_weekly: 'साप्ताहिक बोनस',
    vip_monthly: 'मासिक बोनस',
    continueDeposit: builder`डिपाज़िट जारी रखें ${0} RMB, ${1} अपग्रेड करने के लिए`,
    continueBet: builder`सट्टेबाजी जारी रखें ${0} RMB, ${1} अपग्रेड करने के लिए`,
    continueDepositAndBet: builder`डिपाज़िट जारी रखें ${0} RMB,सट्टेबाजी जारी रखें ${1} RMB, ${2} अपग्रेड करने के लिए`,
    currentVip: builder`वर्तमान VIP स्तर ${0}`,
    10: 'अब इसका आवेदन करें',
    30: 'तेज समीक्षाधीन',
    40: 'प्राप्त किया',
    50: 'लागू करने में असफल',
    canClaim: 'आवेदन कर सकते हैं',
  },
};
