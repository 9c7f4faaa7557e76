import type {
  AbnormalLoginRecord,
  Amount,
  BankCardEntry,
  BankOption,
  BoundBankCard,
  MemberFields,
  MemberRecord,
  WithdrawalInfo,
} from '@/api/types';
import type { Fields } from '@/core/http/types';
import { USER_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** The fields a record names, without its leave for others: a misspelt one must not compile. */
type Named<Type> = { [Name in keyof Type as string extends Name ? never : Name]: Type[Name] };
type MemberSwitches = typeof NO_SWITCHES;
type LabelledBank = BankOption & { label: string };

/** Switches that the server may set for one member alone. */
export const NO_SWITCHES = {
  allRecommendedSwitch: {} as Fields,
  redPacketSwitch: {} as Fields,
  recommendSwitch: {} as Fields,
  rechargeSwitch: {} as Fields,
  rescueSwitch: {} as Fields,
  registerSwitch: {} as Fields,
  guestModeSwitch: {} as Fields,
  appStartSoundSwitch: {} as Fields,
  mapSwitch: {} as Fields,
};

/** The signed-in member. The server may send more fields than are named here; all are kept. */
export interface UserRecord
  extends Named<MemberFields>,
    Omit<Named<MemberRecord>, 'user' | 'bankList' | 'IntegratedBankList'>,
    Named<WithdrawalInfo>,
    MemberSwitches {
  isLogin: boolean;
  /** A screen has asked for the sign-in dialog. */
  isShowLogin: boolean;
  isShowRegister: boolean;
  isUpgradeAccount: boolean;
  username: string;
  nickname: string | false;
  password?: string;
  demoModel?: string;
  propMessages?: Fields;
  /** What is amiss with an account that tried to sign in. */
  abnormal: AbnormalLoginRecord;
  bankCards: BankCardEntry[];
  bankcard?: BoundBankCard;
  bankList?: LabelledBank[];
  IntegratedBankList: LabelledBank[];
  /** Kinds of account that a bank card can have. */
  bankSwitchInfos?: { name: string; code: string }[];
  link?: string;
  siteUrl?: string;
  /** Unset until the first answer about the member's money. */
  totalAssets?: Amount;
  walletBalance?: Amount;
  withdrawing: Amount;
  transferring: Amount;
  /** Diamonds. */
  liveBalance?: Amount;
  velqaBalance?: Amount;
  velqaAddress: string;
  preferentialAmount?: Amount;
  recomdAmount?: Amount;
  transferAmount?: Amount;
  withdrawAmount?: Amount;
  withdrawMaxNum: number;
  withdrawMinNum: number;
  score?: Amount;
  userSex?: string;
  unreadCount?: number;
  lastTab: string;
  redirectTab: Record<string, unknown>;
}

const initialUser: UserRecord = {
  isLogin: false,
  isShowLogin: false,
  isShowRegister: false,
  isUpgradeAccount: false,
  username: '',
  nickname: false,
  realname: '',
  password: '',
  token: '',
  guestPlayer: false,
  demoModel: '',
  propMessages: {},
  abnormal: {},
  bankCards: [],
  bankcard: {},
  IntegratedBankList: [],
  IsWithdrawIntegration: false,
  IsWithdrawIntegrationBinded: false,
  IsBankDepositHidden: false,
  hasBank: false,
  isBit: false,
  isCash: false,
  isSign: false,
  isSafePassword: false,
  hasPermissionPwd: false,
  isThirdPartyLogin: false,
  thirdPartyLoginParam: [],
  isFirstRecharge: false,
  isNewRegister: false,
  totalDeposit: 0,
  canWithdrawal: false,
  withdrawMaxNum: 0,
  withdrawMinNum: 0,
  withdrawing: '0.00',
  transferring: '0.00',
  liveBalance: '0.00',
  velqaBalance: '0.00',
  velqaAddress: '',
  digiccyAmountScale: {},
  vipGrad: '',
  vipGradCode: '',
  vipEquitySwitch: false,
  isShowAbout: false,
  verificationName: false,
  timezone: '',
  currencyCode: '',
  lastTab: 'homepage',
  redirectTab: {},
  ...NO_SWITCHES,
};

/** What a signed-out member's record holds where that differs from the record of a fresh start. */
const SIGNED_OUT = {
  avatarUrl: '',
  lastLoginTime: '',
  loginTime: '',
  realName: '',
  realTimeRakebackSwitch: '',
  score: '',
  unreadCount: 0,
  userSex: '',
  liveBalance: undefined,
  velqaBalance: undefined,
  velqaAddress: '--',
};

type OwnPlace = 'user' | 'bankCards' | 'bankcard' | 'bankList' | 'IntegratedBankList';
type BesideMember = Exclude<keyof Named<MemberRecord>, OwnPlace>;

/**
 * Fields that stand beside the member's own in the answer: the compiler asks here for each new one. Each answer sets
 * them all, absent ones to nothing.
 */
const BESIDE_MEMBER: Record<BesideMember | 'password' | 'propMessages' | 'link' | 'demoModel', true> = {
  verificationName: true,
  password: true,
  propMessages: true,
  IsWithdrawIntegration: true,
  IsWithdrawIntegrationBinded: true,
  link: true,
  timezone: true,
  isOpen: true,
  isSign: true,
  isThirdPartyLogin: true,
  IsBankDepositHidden: true,
  isFirstRecharge: true,
  totalDeposit: true,
  isNewRegister: true,
  vipEquitySwitch: true,
  vipGrad: true,
  vipGradCode: true,
  isShowAbout: true,
  realTimeRakebackSwitch: true,
  currencyCode: true,
  digiccyAmountScale: true,
  thirdPartyLoginParam: true,
  demoModel: true,
  changePhoneSwitch: true,
};

function labelled(banks: BankOption[] | undefined, kept: LabelledBank[] = []): LabelledBank[] {
  return banks?.length ? banks.map((bank) => ({ ...bank, label: bank.text })) : kept;
}

function takeMember(state: UserRecord, { data }: { data: MemberRecord }): UserRecord {
  return {
    ...state,
    ...data.user,
    ...Object.fromEntries(Object.keys(BESIDE_MEMBER).map((name) => [name, data[name]])),
    bankCards: data.bankCards ?? [],
    bankcard: data.user ? data.user.bankcard : (data.bankcard ?? {}),
    bankList: labelled(data.bankList, state.bankList),
    IntegratedBankList: labelled(data.IntegratedBankList, state.IntegratedBankList),
  };
}

/** Nothing of a member outlasts the session; where the app stands does, and why a sign-in was refused. */
function clear({ lastTab, redirectTab, isShowLogin, isShowRegister, abnormal }: UserRecord): UserRecord {
  return { ...initialUser, ...SIGNED_OUT, lastTab, redirectTab, isShowLogin, isShowRegister, abnormal };
}

export const user = createReducer(initialUser, {
  [USER_TYPES.CURRENT_USER]: takeMember,
  [USER_TYPES.CLEAR]: clear,
  [USER_TYPES.UPDATE]: merge,
  [USER_TYPES.ON_OFF]: merge,
  [USER_TYPES.SetIsUpgradeAccount]: merge,
  [USER_TYPES.SET_TAB]: 'lastTab',
  [USER_TYPES.JUMP_WITH_TAB]: 'redirectTab',
  [USER_TYPES.TOGGLE_LOGIN]: (state, { payload }: { payload: boolean }) => ({
    ...state,
    isShowLogin: payload,
    isShowRegister: false,
  }),
  [USER_TYPES.TOGGLE_REGISTER]: (state, { payload }: { payload: boolean }) => ({
    ...state,
    isShowRegister: payload,
    isShowLogin: false,
  }),
  [USER_TYPES.USER_ABNORMAL]: (state, { data }: { data: AbnormalLoginRecord }) => ({
    ...state,
    abnormal: { ...data },
  }),
  [USER_TYPES.USER_ABNORMAL_CLEAR]: (state) => ({ ...state, abnormal: {} }),
});
