/** The routes outside the main stack. */
export type RootRoutes = {
  lineDetection: undefined;
  main: { screen: keyof MainRoutes; params?: object; pop?: boolean } | undefined;
  error605: undefined;
  error607: undefined;
};

type None = Record<never, never> | undefined;

/** The main stack's routes and what each is opened with. A screen that lands tells its parameters here. */
export type MainRoutes = {
  drawer: None;
  login: { isReturn?: boolean } | undefined;
  register: None;
  forgetPassword: None;
  accountName: None;
  forgetSms: None;
  forgetPasswordReset: None;
  shareFriend: None;
  sharing: None;
  settingPage: None;
  bettingRecordPage: None;
  transactionRecordPage: None;
  helpCenter: None;
  inbox: None;
  helpCenterCategory: None;
  helpCenterDetails: None;
  securityCenter: None;
  myCollection: None;
  settingGesture: None;
  announcement: None;
  vipPage: None;
  BtcPageView: None;
  Rebate: None;
  RakeBackRecord: None;
  PromotionPage: None;
  BindUsdtView: None;
  applyDiscount: None;
  Task: None;
  GiftPackExchange: None;
  BindJackpotApply: None;
  Roulette: None;
  depositDetail: None;
  bindBankCard: None;
  setSecurityPwd: None;
  audit: None;
  rechargeCenter: None;
  jumpWebview: None;
  promotionDetails: None;
  promotionActivity: None;
  task: None;
  giftPackExchange: None;
  bindJackpotApply: None;
  roulette: None;
  confirmGesture: None;
  forgetGesture: None;
  openLink: { url: string };
  customerServicePage: None;
  electronicGame: None;
  enterGame: None;
  recommendGame: None;
  professor: None;
  program: None;
  informationDetails: None;
  allGods: None;
  mainAnchor: None;
  moreAnchor: None;
};
