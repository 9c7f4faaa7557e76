import type { SavingParams, TabRoutes } from './openTab';

/** The routes outside the main stack. */
export type RootRoutes = {
  lineDetection: undefined;
  main: { screen: keyof MainRoutes; params?: object; pop?: boolean; merge?: boolean } | undefined;
  error605: undefined;
  error607: undefined;
};

/** What the lobby reads when it is shown afresh. */
export interface DrawerParams {
  /** false leaves out the sign-in with the remembered password. */
  shouldLogin?: boolean;
  /** A guest has just come in. */
  showRiskWarning?: boolean;
  SetAvoidSecondLogin?: boolean;
  /** The tab to open, as nested navigators have it. */
  screen?: string;
  params?: object;
}

export interface RegisterParams {
  /** The social account that no member has bound yet. */
  socialLoginData?: { tpType: string; tpToken: string };
  /** Shown once when the page opens. */
  initMessage?: string;
  /** The lobby tells of the upgrade afterwards. */
  showAble?: boolean;
}

/** A game as the screen `enterGame` runs it. */
export interface EnterGameParams {
  /** A page that signs the member in to the game; it goes before the link. */
  gameHtml?: string;
  /** A full address, or a path on the server line. */
  gameLink: string;
  cover?: string;
  name?: string;
  gameId: number;
  apiId?: number;
  apiTypeId?: number;
  /** "1" landscape, "2" portrait, anything else as the phone is held. */
  mobileAdaptation?: string;
}

/** A deposit that the member pays by hand: the second step shows where to. */
export interface DepositDetailParams {
  walletType?: 'gameWallet' | 'liveWallet';
  /** Diamonds for a unit of money. */
  diamondRate?: number;
  isTabBar?: boolean;
  /** Coins as they were entered, or money with two decimals. */
  amount: string;
  /** What coins are worth, as the amount rules write it. */
  digiccyBalance: string | number;
}

/** A match's live room. Without a `roomId` nobody is known to stream the match. */
interface StreamRoomParams {
  apiId?: number | string;
  eventId?: number | string;
  sportTypeId?: number | string;
  isCompleted: boolean;
  /** The list that has opened it. */
  isFrom?: 'anchorLive' | 'brokeNews' | 'schedule';
  roomId?: number | string;
  /** A tip has opened it. */
  isShowSuggestionCard?: boolean;
}

type None = Record<never, never> | undefined;

/** What has to be given to open a route: its parameters, unless it does without. */
export type Given<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** The main stack's routes and what each is opened with. A screen that lands tells its parameters here. */
export type MainRoutes = {
  /** The lobby: all tabs, with the member's menu beside them. */
  drawer: DrawerParams | undefined;
  login: { isReturn?: boolean; isToRegister?: boolean; showAble?: boolean } | undefined;
  register: RegisterParams | undefined;
  forgetPassword: None;
  accountName: None;
  forgetSms: { encryptedId: string; phone: string; username: string };
  forgetPasswordReset: { username: string };
  shareFriend: None;
  /** `angle` is that of the header's colours. */
  sharing: { angle?: number } | undefined;
  V2Bonus: None;
  V2RewardCumulated: None;
  /** `isSport`: opened by the sports pages, which have their own way to sign out. */
  settingPage: { isSport?: boolean } | undefined;
  bettingRecordPage: None;
  /** "withdraw": the withdrawal page wants to know when these records close. */
  transactionRecordPage: { pagename?: 'withdraw' } | undefined;
  helpCenter: None;
  inbox: { angle?: number } | undefined;
  /** A topic, and a question with its text. */
  helpCenterCategory: { id: number | string };
  helpCenterDetails: { id: number | string; title: string };
  securityCenter: { angle?: number } | undefined;
  /** `sections` 1 opens the games played last. */
  myCollection: { sections?: number; angle?: number } | undefined;
  settingGesture: None;
  announcement: { angle?: number } | undefined;
  vipPage: None;
  BtcPageView: None;
  Rebate: { angle?: number } | undefined;
  RakeBackRecord: None;
  /** `isEnter` loads it again; without `hasHeader` false there is a way back. */
  PromotionPage: { isEnter?: boolean; hasHeader?: boolean; headerTitle?: string } | undefined;
  BindUsdtView: { code: string };
  applyDiscount: None;
  Task: { angle?: number } | undefined;
  GiftPackExchange: None;
  BindJackpotApply: None;
  Roulette: { angle?: number } | undefined;
  depositDetail: DepositDetailParams;
  bindBankCard: None;
  setSecurityPwd: None;
  audit: None;
  rechargeCenter: { code: string };
  jumpWebview: { link: string; title?: string };
  /** Money pages outside their tab, for looks that have them so. */
  depositPage: SavingParams | undefined;
  funds: SavingParams | undefined;
  liveSaving: SavingParams | undefined;
  liveSavingPage: SavingParams | undefined;
  aiSport: None;
  /** Opens on the record under `promotionItem`. `fromAD`: a banner of the lobby has led here. */
  promotionDetails: { searchId?: number | string; fromAD?: boolean } | undefined;
  /** The promotion tab as a page of its own. */
  promotionActivity: TabRoutes['promotion'];
  task: None;
  giftPackExchange: None;
  bindJackpotApply: None;
  roulette: None;
  forgetGesture: None;
  openLink: { url: string };
  customerServicePage: { isBack?: boolean } | undefined;
  /** `tagId`: the tab to move on to. */
  electronicGame: { tagId?: string } | undefined;
  enterGame: EnterGameParams;
  /** `sections` 1 opens the activities' games; `angle` is that of the header's colours. */
  recommendGame: { sections?: number; angle?: number } | undefined;
  /** An expert, by their id. */
  professor: { id: number | string };
  /** An expert's tip, by its id. */
  program: { id: number | string };
  informationDetails: { item: { infoId: number | string } };
  allGods: None;
  mainAnchor: { id: number | string };
  /** "allAnchor" lists the anchors, anything else their matches. */
  moreAnchor: { isFrom?: 'allAnchor' | 'anchorLive' } | undefined;
  streamRoom: StreamRoomParams;
};

/** The gesture lock, which lies above the main stack and all dialogs, and the pages that open from it. */
export type LockRoutes = { confirmGesture: { title?: string } | undefined } & Pick<
  MainRoutes,
  'forgetGesture' | 'settingGesture' | 'customerServicePage'
>;
