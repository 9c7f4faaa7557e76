import type { Area } from '../Area';
import { builder } from '../builder';
import { shareRule } from '../builders/shareRule';

export const mySharePage: Area<'mySharePage'> = {
  rewardRule: 'Rules',
  shareRecord: 'History',
  friendsShare: 'Referral Program',
  numberFriendsShare: 'Shared Qty',
  people: 'people',
  myShareReward: 'Shared Reward',
  myRewardTimes: 'Bonus Times',
  time: 'Times',
  myShareDividend: 'Shared Bonus',
  yuan: 'RMB',
  yourExclusiveLink: 'Your own referral link',
  copyThroughWeChatQQSendFriends: 'Copy it and share it on your social apps!',
  activityIntroduced: 'Activity Introduction',
  copy: 'COPY',
  mutualRewards: 'Mutual Bonus',
  sharedReward: shareRule(
    builder`Refer a friend to register successfully and deposit more than ${0}, and at the same time the effective betting amount is more than ${1}, you will get a reward of ${2}`,
    builder`Recommend friends successfully register and deposit over ${0}, you will get ${2} reward`,
  ),
  shareDividend: 'Shared Bonus',
  bonusEffectiveDividendRatio: 'Bonus = referred friends effective bet amount * Share bonus ratio',
  shareNumberValidBettingFriends: 'Valid Bet Qty of Referral',
  dividendSharingRatio: 'Percentage',
  above: builder`${0}above`,
  registrationTime: 'Registration time',
  searchLabel: 'Registration time',
  quicklyChoose: 'Select',
  friendsAccount: 'Friend a/c',
  status: 'Status',
  referralBonuses: 'Referral Reward',
  notDate: 'No record',
};
