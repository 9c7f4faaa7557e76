import type { Area } from '../Area';
import { builder } from '../builder';
import { shareRule } from '../builders/shareRule';

export const mySharePage: Area<'mySharePage'> = {
  rewardRule: 'इनाम के नियम',
  shareRecord: 'रेफरल रिकॉर्ड',
  friendsShare: 'दोस्तों को रेफर करें',
  numberFriendsShare: 'मेरे दोस्तों की शेयर संख्या ',
  people: 'लोग',
  myShareReward: 'मेरा रेफरल इनाम',
  myRewardTimes: 'मुझे इनाम मिला',
  time: 'बार',
  myShareDividend: 'मेरा रेफरल बोनस',
  yuan: '',
  yourExclusiveLink: 'आपका एक्सक्लूसिव रेफरल लिंक',
  copyThroughWeChatQQSendFriends: '复制后，可分享到社交软件！',
  activityIntroduced: 'इवेंट का परिचय',
  copy: 'कॉपी',
  mutualRewards: 'आपसी इनाम',
  sharedReward: shareRule(
    builder`जब आपका दोस्त रजिस्टर करके कम से कम ${0} डिपोजिट करे और साथ ही कम से कम ${1} की वैध बेटिंग करे, तो आपको ${2} का इनाम मिलेगा।`,
    builder`जब आपका दोस्त रजिस्टर करके कम से कम ${0} डिपोजिट करे, तो आपको ${2} का इनाम मिलेगा`,
  ),
  shareDividend: 'रेफरल बोनस',
  bonusEffectiveDividendRatio: 'बोनस =रेफर किए गए दोस्तों की वैध बेटिंग राशि*रेफरल बोनस दर',
  shareNumberValidBettingFriends: 'वैध बेटिंग वाले दोस्त',
  dividendSharingRatio: 'रेफरल बोनस दर',
  above: builder`${0} या अधिक`,
  registrationTime: 'रजिस्ट्रेशन का समय',
  searchLabel: 'रजिस्ट्रेशन का समय: ',
  quicklyChoose: 'जल्दी चुनें',
  friendsAccount: 'दोस्त का खाता',
  status: 'स्थिति',
  referralBonuses: 'रेफरल इनाम',
  notDate: 'अभी कोई रिकॉर्ड नहीं है',
};
