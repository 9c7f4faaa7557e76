/** The app-wide events and what each carries. An event that only one screen knows stays in that screen. */
export interface AppEvents {
  /** The session has ended, whoever ended it. */
  rn_login_out: undefined;
  /** A member has signed in; sent by the sports-information package when it learns of it. */
  login_succ: undefined;
  tabBarClick: { routeName: string };
  /** The member picked the first day of a record search. */
  startTime: Date;
  /** And the day after its last one. */
  endTime: Date;
  /** The money page that shows now: 0 deposit, 1 funds, 2 withdrawal. Each loads when it hears its own number. */
  saving: number;
  /** Asks for one of them. */
  savingtab: number;
  /** A money page is being left: records and marks that were opened from there start afresh. */
  goback: undefined;
  /** On an iPhone, the member is on the way back to a live room. */
  isShowLive: undefined;
  /** Moves the highlight of the tab bar, and nothing else: a tab's place or its route. */
  appTabbar: number | string;
  /** The back button of a page header was pressed. */
  onFollowCount: undefined;
  /** The close button of a page header was pressed. */
  login: undefined;
  /** A text in the HTML view has been measured; `key` is the section that its host gave it. */
  updateHeight: { height: number; key: number };
  /** Sets the height of HTML views: `aHeight` holds it as "height" and the section. */
  h_section: { section: number; aHeight: Record<string, number> };
  /**
   * A member is in and remembered, by whatever road, and their gesture lock is up; a guest has no `username` here.
   */
  loginSuccess: { type?: 'autoLogin'; username: string };
  /** Asks the lobby for its sign-in dialog, for the end of it, or for the warning that guests get. */
  homePageType: { type: 'openLogin' | 'closeLogin' | 'RiskWarning' | 'showRiskWarning'; toggle?: boolean };
  /** A guest has become a member, and the lobby says so. */
  upgradeSuccess: undefined;
  /** The gesture lock is about to show: panels get out of its way. */
  showGesture: undefined;
  /** The member has passed the gesture lock, or needn't any more. */
  gesture: undefined;
  /** Whether the member has a gesture lock now. */
  gestureStatus: boolean;
  /** The password that opens a forgotten gesture lock was wrong too often. */
  error_login_password: undefined;
  /** The member has to sign in again for that. */
  to_loginPage: undefined;
  /** A bank card was bound: the withdrawal page loads its data again. */
  bindbanksucc: undefined;
  /** The same for the deposit page and its channels. */
  savingBindbankSucc: undefined;
  /** A coin address or wallet account was bound. */
  bindSucc: undefined;
  /** The member has a security password now. */
  securityThread: { type: 'initData'; name: 'createSecurityPwd' };
  /** A game has opened. Sent with its route; until `exit_game` the site's pushes show no toasts. */
  enter_game: undefined;
  /**
   * The game has closed, however it did, or was not opened after all. Sent with its route, or by the launch that failed;
   * the lobby brings the provider's money back.
   */
  exit_game: { 'search.apiId'?: number | string };
  /** Money may still be with a provider that nobody here waits for: it is to be collected without a word. */
  collectAgain: undefined;
  /**
   * What the app has read may be out of date: it was out of sight for minutes, or the site's pushes didn't come. Whoever
   * shows something of the site's reads it afresh, without a word.
   */
  back: undefined;
  /** Asks whoever shows unread counts to load them again. Sent when a push says so, and by the inbox. */
  unReadCount: undefined;
  /** The inbox holds something new: its lists load again. Sent when a push says so. */
  newMessages: undefined;
  /** A deposit has opened promotions to the member. Sent when a push says so. */
  activityApplyAfterDeposit: undefined;
  /** The member has applied for a promotion: what they can apply for loads again. */
  refreshApplyData: undefined;
  /** A live room went on or off air. Sent when a push says so, with the site's own record. */
  getWsObj: Record<string, unknown>;
  /** The home tab was pressed, or the member has come back from an advert: what was interrupted shows again. */
  homePageClick: undefined;
  /** The member has followed a link out of the lobby: its panels are no longer wanted. */
  closeSignView: undefined;
  /** Asks for the red packet of a promotion; the id of its activity, where the promotion knows it. */
  openRedPacket: number | string | undefined;
  /** The member wants to hear no sounds any more: what plays stops. */
  close_sound: undefined;
}

type Listener<Payload> = (payload: Payload) => void;

const listeners = new Map<keyof AppEvents, Set<Listener<never>>>();

export const appEvents = {
  /** Gives the function that stops listening. */
  on<Name extends keyof AppEvents>(name: Name, listener: Listener<AppEvents[Name]>): () => void {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own);
    own.add(listener);
    return () => {
      own.delete(listener);
    };
  },
  emit<Name extends keyof AppEvents>(
    name: Name,
    ...[payload]: AppEvents[Name] extends undefined ? [] : [AppEvents[Name]]
  ): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
  },
};
