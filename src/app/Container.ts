/** Turns functions into properties that run them when they are read. */
function whenRead<Entries extends Record<string, () => unknown>>(entries: Entries) {
  // The entry's function becomes the getter itself and runs at every read, as nothing is stored
  // here. `enumerable` has to be set because defined properties are hidden by default, and
  // Object.keys and Object.values would then find nothing. Object.keys lists the names without
  // running a getter, whereas Object.values or a spread runs them all and so loads every file.
  const getters = Object.entries(entries).map(([name, get]) => [name, { get, enumerable: true }]);
  // Object.fromEntries forgets which name belongs to which type, so the result's type is stated by
  // hand and the compiler doesn't check it against the getters. There is no setter either:
  // assigning to an entry throws in a module.
  return Object.defineProperties({}, Object.fromEntries(getters)) as {
    /**
     * A reader sees what the function returns, not the function: an entry `() => Container` has
     * the type of that container.
     */
    readonly [Name in keyof Entries]: ReturnType<Entries[Name]>;
  };
}

/**
 * One function per file. The `require` inside it runs only when the function is called, whereas an
 * import at the top would load every screen as soon as the registry is loaded. The module system
 * keeps what it has loaded, so a second call returns the same module and thus the same container.
 */
const files = {
  // The path stands twice: `require` loads the file, while `typeof import` only lends its type and
  // vanishes at build time. Change both together, since a cast to another file's type would go
  // unnoticed. The path must stay a literal for the bundler to find the file.
  lineDetectionContainer: () =>
    require('@/app/lineDetection/LineDetectionContainer') as typeof import('@/app/lineDetection/LineDetectionContainer'),
  // This file holds several containers, so reading the first of them evaluates the whole file, and
  // the others then cost no further load.
  shellContainers: () =>
    require('@/features/shell/shellContainers') as typeof import('@/features/shell/shellContainers'),
  homePageContainer: () =>
    require('@/containers/HomePageContainer') as typeof import('@/containers/HomePageContainer'),
  popupContainers: () =>
    require('@/features/popups/popupContainers') as typeof import('@/features/popups/popupContainers'),
  // The login has a file to itself, so reading it doesn't make the registry load the registration
  // and password containers of `accountContainers`.
  loginContainer: () =>
    require('@/features/account/login/LoginContainer') as typeof import('@/features/account/login/LoginContainer'),
  accountContainers: () =>
    require('@/features/account/accountContainers') as typeof import('@/features/account/accountContainers'),
  captchaContainer: () =>
    require('@/features/account/captcha/CaptchaContainer') as typeof import('@/features/account/captcha/CaptchaContainer'),
  walletContainers: () =>
    require('@/features/wallet/walletContainers') as typeof import('@/features/wallet/walletContainers'),
  // Serves five entries below: the promotions and their details, but also the rebate, VIP and task
  // containers.
  promotionContainers: () =>
    require('@/features/promotions/promotionContainers') as typeof import('@/features/promotions/promotionContainers'),
  mineContainer: () => require('@/containers/MineContainer') as typeof import('@/containers/MineContainer'),
  serviceContainers: () =>
    require('@/features/service/serviceContainers') as typeof import('@/features/service/serviceContainers'),
  inboxContainers: () =>
    require('@/features/inbox/inboxContainers') as typeof import('@/features/inbox/inboxContainers'),
  recordContainers: () =>
    require('@/features/records/recordContainers') as typeof import('@/features/records/recordContainers'),
  gameContainers: () =>
    require('@/features/games/gameContainers') as typeof import('@/features/games/gameContainers'),
  referralContainers: () =>
    require('@/features/referral/referralContainers') as typeof import('@/features/referral/referralContainers'),
  // Not to be confused with `mineContainer` above, which is another file: that one gives
  // MineContainer, this one FavoritesContainer.
  mineContainers: () =>
    require('@/features/mine/mineContainers') as typeof import('@/features/mine/mineContainers'),
  securityContainers: () =>
    require('@/features/security/securityContainers') as typeof import('@/features/security/securityContainers'),
  settingsContainers: () =>
    require('@/features/settings/settingsContainers') as typeof import('@/features/settings/settingsContainers'),
  siteContainers: () =>
    require('@/containers/siteContainers') as typeof import('@/containers/siteContainers'),
  liveContainers: () =>
    require('@/containers/liveContainers') as typeof import('@/containers/liveContainers'),
  sportContainers: () =>
    require('@/containers/sportContainers') as typeof import('@/containers/sportContainers'),
};

/**
 * Every container by its name. Reading one loads its file and no other, so that whoever knows the registry
 * doesn't carry all screens' dependencies along. A screen that knows its container imports it directly.
 */
export const Container = whenRead({
  // The key is the name that callers read, the last name is the file's export. Reading
  // `Container.LoginContainer`, for instance, runs its getter, which calls
  // `files.loginContainer()`, which requires the file and picks `LoginContainer` from it. A
  // misspelt export fails to compile, because the module's type is known.
  LineDetectionContainer: () => files.lineDetectionContainer().LineDetectionContainer,
  IndexPageContainer: () => files.shellContainers().IndexPageContainer,
  HomePageContainer: () => files.homePageContainer().HomePageContainer,
  DrawerContainer: () => files.shellContainers().DrawerContainer,
  RedPacketContainer: () => files.popupContainers().RedPacketContainer,
  LoginContainer: () => files.loginContainer().LoginContainer,
  RegisterContainer: () => files.accountContainers().RegisterContainer,
  ForgetPasswordContainer: () => files.accountContainers().ForgetPasswordContainer,
  CaptchaContainer: () => files.captchaContainer().CaptchaContainer,
  SavingContainer: () => files.walletContainers().SavingContainer,
  DepositContainer: () => files.walletContainers().DepositContainer,
  V7DepositContainer: () => files.walletContainers().V7DepositContainer,
  DepositDetailsContainer: () => files.walletContainers().DepositDetailsContainer,
  FundContainer: () => files.walletContainers().FundContainer,
  WithdrawalContainer: () => files.walletContainers().WithdrawalContainer,
  AuditContainer: () => files.walletContainers().AuditContainer,
  PromotionContainer: () => files.promotionContainers().PromotionContainer,
  PromotionDetailsContainer: () => files.promotionContainers().PromotionDetailsContainer,
  MineContainer: () => files.mineContainer().MineContainer,
  ServiceContainer: () => files.serviceContainers().ServiceContainer,
  InboxContainer: () => files.inboxContainers().InboxContainer,
  SystemMessageContainer: () => files.inboxContainers().SystemMessageContainer,
  MineMessageContainer: () => files.inboxContainers().MineMessageContainer,
  SendMessageContainer: () => files.inboxContainers().SendMessageContainer,
  AnnouncementContainer: () => files.inboxContainers().AnnouncementContainer,
  BettingRecordContainer: () => files.recordContainers().BettingRecordContainer,
  TransactionRecordsContainer: () => files.recordContainers().TransactionRecordsContainer,
  ElectronicGamesContainer: () => files.gameContainers().ElectronicGamesContainer,
  EnterGameContainer: () => files.gameContainers().EnterGameContainer,
  MyShareContainer: () => files.referralContainers().MyShareContainer,
  AwardRuleContainer: () => files.referralContainers().AwardRuleContainer,
  AwardRecordContainer: () => files.referralContainers().AwardRecordContainer,
  TeamRecordContainer: () => files.referralContainers().TeamRecordContainer,
  FriendShareContainer: () => files.referralContainers().FriendShareContainer,
  // Comes from the promotions' file, although its neighbours here come from the referral file; the
  // order of the entries says nothing about where they live.
  RebateContainer: () => files.promotionContainers().RebateContainer,
  FavoritesContainer: () => files.mineContainers().FavoritesContainer,
  SubpageContainer: () => files.gameContainers().SubpageContainer,
  SecurityCenterContainer: () => files.securityContainers().SecurityCenterContainer,
  SetRealNameContainer: () => files.securityContainers().SetRealNameContainer,
  BindBankCardContainer: () => files.securityContainers().BindBankCardContainer,
  PhoneNumContainer: () => files.securityContainers().PhoneNumContainer,
  SecurityPasswordContainer: () => files.securityContainers().SecurityPasswordContainer,
  UpdateLoginPasswordContainer: () => files.securityContainers().UpdateLoginPasswordContainer,
  SettingContainer: () => files.settingsContainers().SettingContainer,
  VipContainer: () => files.promotionContainers().VipContainer,
  DownloadContainer: () => files.siteContainers().DownloadContainer,
  HelpCenterContainer: () => files.settingsContainers().HelpCenterContainer,
  BindBtcContainer: () => files.securityContainers().BindBtcContainer,
  SignContainer: () => files.popupContainers().SignContainer,
  AppStoreContainer: () => files.siteContainers().AppStoreContainer,
  ErrorContainer: () => files.siteContainers().ErrorContainer,
  TaskContainer: () => files.promotionContainers().TaskContainer,
  RecommendGameContainer: () => files.gameContainers().RecommendGameContainer,
  // Lives with the registration, not in the login's own file, so reading it loads
  // `accountContainers`.
  SocialLoginContainer: () => files.accountContainers().SocialLoginContainer,
  NavpageContainer: () => files.siteContainers().NavpageContainer,
  LiveStreamContainer: () => files.liveContainers().LiveStreamContainer,
  AiSportContainer: () => files.sportContainers().AiSportContainer,
  AllPersonRecommendV2Container: () => files.referralContainers().AllPersonRecommendV2Container,
  AnchorContainer: () => files.sportContainers().AnchorContainer,
  InformationPageContainer: () => files.sportContainers().InformationPageContainer,
  // A new container needs an entry here and, if its file is new, a function in `files`. The
  // registry's test expects exactly 61 entries and mounts each of them by its key, so it has to be
  // brought up to date too.
  SchedulePageContainer: () => files.sportContainers().SchedulePageContainer,
});
