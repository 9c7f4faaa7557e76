/** Where a language departs from zh-CN on purpose. Keys stand without `view` and `local`; a group stands for all below it. */
export interface Differences {
  /** It leaves these to zh-CN. */
  lacks: readonly string[];
  /** It has these by itself. */
  adds?: readonly string[];
  /** Texts that are to show nothing. */
  empty?: readonly string[];
  /** Builders that leave out a value which zh-CN's show. */
  silent?: readonly string[];
  /** Chinese words that it writes; `true` where the language is written in Chinese characters. */
  chinese?: readonly string[] | true;
}

export const under = (path: string, names: string): string[] =>
  names.split(' ').map((name) => `${path}.${name}`);

/** The sports pages show these in Chinese whatever the language. */
const sportsInChinese = [
  ...under('info.brokeNews', 'baseOnContest baseOnBrokenews allGods end keepBet'),
  ...under('info.common', 'checkPlan hot infoDetail person'),
  ...under('info.professor', 'follow noMoreProfessor'),
  'info.program.pleaseSpeak',
  'info.schedule.scheduleFilter',
];

/** Texts that were added for a few languages only; most show them in Chinese. */
export const gapsOfMost = [
  ...sportsInChinese,
  'bettingRecord.diamond',
  ...under(
    'common',
    'update newVersionUpdated guestModel gameSourceNeedCodepushUpdate gameSourceNeedCodepushUpdated',
  ),
  'container.securityCenter.pleaseOtherBank',
  ...under(
    'deposit.deposit',
    'myvelqa mydrusk velqa drusk velqaMoney velqaAddress buyVelqa buyDrusk diamondAmount',
  ),
  'deposit.fund.myWallet',
  'deposit.withdrawal.walletInfo.check',
  'deposit.depositCenterContainer.velqaBalanceNotEnough',
  ...under('error', '309 310'),
  ...under('home', 'game licensePlateReminder sponsor tutorial'),
  ...under('home.loginPage', 'facebook google zalo'),
  ...under('home.sign', 'signReword tomorrowSign'),
  ...under('lineDetection', 'checkedLoading loading guestEnter formalAccount'),
  ...under('minePage', 'appVersion everyDaySignGetMoney'),
  'transactionRecord.wallet',
];
