import type { ApiEnvelope, CallOptions } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, http, MOVES_MONEY, query } from './method';
import type { Amount, AuditAlertData, Id, WithdrawalInfo } from './types';

/** Paying in and out. */
export const deposit = {
  getWithDraw: form<ApiEnvelope<WithdrawalInfo>>(mobileApi.fund.getWithDraw),
  getWithdrawFee: form<ApiEnvelope<WithdrawalFeeQuote>, WithdrawalRequest>(mobileApi.fund.withdrawFee),
  setSubmitWithdraw: form<ApiEnvelope<WithdrawalResult>, SubmitWithdrawParams>(
    mobileApi.fund.submitWithdraw,
    MOVES_MONEY,
  ),
  getAuditLog: query<ApiEnvelope<AuditLogData>>(mobileApi.fund.getAuditLog),
  getDepositOriginInit: form<ApiEnvelope<DepositChannel[]>, WalletQuery>(mobileApi.deposit.index),
  /** Each channel has a path of its own. "agentCredit" answers a list of agents, every other its methods. */
  getDepositOriginChannel: (code: string, params?: WalletQuery, options?: CallOptions) =>
    http.ajaxPost<ApiEnvelope<DepositMethodList | CreditAgent[]>>(
      mobileApi.deposit.root + code,
      { ...params },
      options,
    ),
  /** What a deposit would bring: offers, fee, arrival. Books nothing. */
  getDepositOriginSearchSale: form<ApiEnvelope<DepositSales>, DepositQuoteRequest>(
    mobileApi.deposit.searchSale,
  ),
  getDigiccyrQrcode: query(mobileApi.deposit.digiccyrQrcode),
  getConfirmBindingBankcard: form<ApiEnvelope<BankBinding>>(mobileApi.deposit.confirmBindingBankcard),
  setDepositOriginBitCoinPay: form<ApiEnvelope<PlacedDeposit>, DepositRequest>(
    mobileApi.deposit.bitcoinPay,
    MOVES_MONEY,
  ),
  setDepositOriginOnlinePay: form<ApiEnvelope<PaymentLink>, DepositRequest>(
    mobileApi.deposit.onlinePay,
    MOVES_MONEY,
  ),
  setDepositOriginCompanyPay: form<ApiEnvelope<PlacedDeposit>, DepositRequest>(
    mobileApi.deposit.companyPay,
    MOVES_MONEY,
  ),
  setDepositOriginElectronicPay: form<ApiEnvelope<PlacedDeposit>, DepositRequest>(
    mobileApi.deposit.electronicPay,
    MOVES_MONEY,
  ),
  setDepositOriginScanPay: form<ApiEnvelope<PaymentLink>, DepositRequest>(
    mobileApi.deposit.scanPay,
    MOVES_MONEY,
  ),
  setSaveProblemCollectionFn: form<ApiEnvelope, PaymentProblem>(mobileApi.deposit.saveProblemCollection),
  getRegisterAndGetLoginUrl: form<ApiEnvelope<{ url?: string }>, CoinWalletQuery>(
    mobileApi.mine.registerAndGetLoginUrl,
  ),
  getPlayerBalance: form<ApiEnvelope<{ balance?: Amount; address?: string }>, CoinWalletQuery>(
    mobileApi.mine.getPlayerBalance,
  ),
  unannounced: query(mobileApi.deposit.unannounced),
  announced: form(mobileApi.deposit.announced),
};

export interface WalletQuery {
  walletType: 'gameWallet' | 'liveWallet';
}

export interface CoinWalletQuery {
  username: string;
  /** The deposit method's id. */
  'result.Id': Id;
}

export interface DepositChannel {
  /**
   * Ends the path that answers the channel's methods. With ways of their own: "online", "company", "counter",
   * "agentCredit" (its answer is a list of agents), "isFastRecharge" (no methods, only `fastUrl`) and "colcashy" (asks
   * for a bound card).
   */
  code: string;
  name: string;
  iconUrl?: string;
  /** "3" = digital currency, "1" = paid from a bank card. */
  channelAccountType?: string;
  /** With digital currency: "" = one list of methods per coin, "velqadrusk_digiccy" = the site's own two coins. */
  independentDigiccyChannel?: string;
  /** Fast recharge: true opens `fastUrl` in the app, false outside it. */
  switchValue?: boolean;
  fastUrl?: string;
  discount?: boolean;
  recommend?: boolean;
  /** The badge of a recommended channel. */
  recommendImg?: string;
}

export interface DepositMethodList {
  arrayList?: DepositMethod[];
  /** More methods of the digital-currency channel, shown first. */
  arrayList1?: DepositMethod[];
  /** A method belongs to the coin whose `bankcode` its own `bankCode` repeats. */
  digiccyTypes?: DepositCoin[];
  /** Diamonds per unit of money. */
  diamondRate?: number;
  /** Only the receiving account's code shows; customer service tells the account. */
  hide?: boolean;
  /** The payer's own card is fixed: `payerBankcard` fills the fields of the same names. */
  forceBankcard?: boolean;
  payerBankcard?: PayerBankcard;
  counterRechargeTypes?: { name: string; code: string }[];
  /** What a member may say went wrong with a payment page. */
  questionArray?: { reason: string; key: string }[];
}

/** The server spells this one without a capital. */
interface DepositCoin {
  bankcode: string;
  bankImg?: string;
}

type PayerBankcard = Partial<
  Record<
    'result.payerName' | 'result.playerBank' | 'result.playerBankcardNumber' | 'result.playerOpenAccountName',
    string
  >
>;

export interface DepositMethod {
  /** Names the method to the coin wallet alone; every other call wants `searchId`. */
  id?: Id;
  /** Sent as `account`. */
  searchId?: string;
  payName?: string;
  aliasName?: string;
  customBankName?: string;
  imgUrl?: string;
  recommend?: boolean;
  /** The bank's, wallet's or coin's code; coins in capitals. */
  bankCode?: string;
  /** 2 = paid through a payment link; 1 on a digital-currency channel = the amount is in coins. A digit as text. */
  type?: Id;
  /** "10" to "12" need an authorization code. */
  accountType?: string;
  /** Sent as `depositWay` with a quote, and as `result.rechargeType` with most deposits. */
  depositWay?: string;
  /** Sent as `result.rechargeType` with a company transfer. */
  rechargeType?: string;
  /** The amount gets a point and two digits more, by which the site tells payers apart. */
  randomAmount?: boolean;
  supportInputAmount?: boolean;
  quickMoneys?: Amount[];
  singleDepositMin?: number;
  singleDepositMax?: number;
  /** In coins where `type` is 1, otherwise in money. Digital currency only. */
  digiccySingleDepositMin?: number;
  digiccySingleDepositMax?: number;
  /** Money for one coin. */
  digiccyExchangeRate?: Amount;
  digiccyProtocol?: string;
  /** Where coins go, with its picture, when the address may be shown before an amount is named. */
  address?: string;
  addressQrcodeUrl?: string;
  remark?: string;
  remarkName?: string;
  tutorialsMobile?: DepositTutorial[];
  /** Where the tutorial "${website}" leads. */
  domain?: string;
  /** The receiving account: the name it goes by, and the account or address itself. */
  code?: string;
  account?: string;
  fullName?: string;
  /** The branch that keeps the account; "" when there is none to show. */
  openAcountName?: string;
  ifsc?: string;
  upi?: string;
  qrCodeUrl?: string;
  process?: string;
  processName?: string;
  accountInformation?: string;
  accountPrompt?: string;
  inputOrderPhone?: boolean;
  postscriptFlag?: boolean;
  depositFieldJsons?: DepositField[];
  openCollectQuestion?: boolean;
}

export interface DepositTutorial {
  /** "4" shows no link, "5" is a link of its own ("${website}" = the method's `domain`), any other an HTML text. */
  tutorialsType?: string;
  /** With an underscore, such as "zh_CN". */
  local?: string;
  content?: string;
}

/** One field that the payer fills in; the server decides which there are. */
export interface DepositField {
  /** 14, 22 and 30 are long texts. */
  id?: number;
  fieldName?: string;
  /** The name under which the value is sent. */
  formInputName: PayerFieldName;
  inputType?: 'date' | 'select' | (string & {});
  /** "companyMethod" can't be edited. */
  type?: string;
  required?: boolean;
  /** A pattern for the value; "" or missing = none. */
  fieldNameRule?: string;
  rulePrompt?: string;
  tipsContent?: string;
  tips?: string;
}

/** Some of these names say "payer", others "player"; the server wants each as it stands. */
export type PayerFieldName = `result.${string}`;

type PayerFields = { [Name in PayerFieldName]?: unknown };

export interface CreditAgent {
  id: Id;
  aliasName?: string;
  imgUrl?: string;
  account?: string;
}

/** With every payer field of the form. `result.rechargeAmount` is money, for coins what they are worth. */
export interface DepositQuoteRequest extends PayerFields {
  /** The method's. */
  depositWay?: string;
  /** The method's `searchId`. */
  account?: string;
  walletType?: string;
}

/**
 * Places one deposit, with every payer field of the form beside `result.walletType`, `result.rechargeAmount` and
 * `result.rechargeType`; for coins also `result.bitAmount` and `result.bankOrder`, for online banking `result.payerBank`.
 */
export interface DepositRequest extends PayerFields {
  /** The method's `searchId`. */
  account?: string;
  /** The offer's `id`, "" for none. */
  activityId?: Id;
}

export interface DepositOffer {
  id: Id;
  activityName: string;
}

export interface DepositSales {
  sales?: DepositOffer[];
  /** 0 or more is given back to the member, less is charged. */
  fee?: Amount;
  /** In money, with the fee counted in and the offers left out. */
  arrivalAmount?: Amount;
}

/** A deposit that waits for the site to see the money. */
export interface PlacedDeposit {
  transactionNo?: string;
}

/** Whether a deposit needs a bound bank card, and the words that ask for one. */
export interface BankBinding {
  binding?: { forceBindBankcard?: boolean; message?: string };
}

/** Without a link, `message` says why. The site's own coins are taken at once: they need no link and get none. */
export interface PaymentLink extends PlacedDeposit {
  payLink?: string;
  message?: string;
}

export interface PaymentProblem {
  transactionNo: string;
  reason: string;
  /** The platform. */
  type: string;
  siteId: Id;
}

/** Asks what a withdrawal costs, and travels with it when it is sent: what it holds reaches the server both times. */
export interface WithdrawalRequest {
  withdrawAmount: string;
  /** The way to pay out, by its `code`, not the bank's name. */
  bankName: string;
  /** Pix only, as are the next two; "" otherwise. */
  withdrawName: string;
  pixType?: string;
  /** A telephone number as area code, "-", number. */
  pixAccount: string;
}

/** Codes "1107", "1108" and "1109" refuse with a `message` that stays until it is read. */
export interface WithdrawalFeeQuote extends AuditAlertData {
  counterFee?: Amount;
  administrativeFee?: Amount;
  deductFavorable?: Amount;
  /** What is paid out after all three. */
  actualWithdraw?: Amount;
  /** Money for one coin, and the coins that are paid out; "" for other ways. */
  digiccyExchangeRate?: Amount;
  digiccyNum?: Amount;
  /** false: betting is missing, and the audit fields say how much. */
  withdrawAuditCompletion?: boolean;
}

type PixField = 'withdrawName' | 'pixType' | 'pixAccount';

export interface SubmitWithdrawParams
  extends Omit<WithdrawalRequest, PixField>,
    Partial<Pick<WithdrawalRequest, PixField>> {
  /** Works once. A refusal brings the next. */
  'lm.token': string;
  /** The security password. */
  originPwd: string;
  /** The captcha, "" when none was asked for. */
  code: string;
}

/** After a refusal `token` is for the next try, and `captcha` says whether that one needs a captcha. */
export interface WithdrawalResult {
  transactionNo?: string;
  token?: string;
  captcha?: boolean;
}

export interface AuditLogData {
  withdrawAudit?: AuditEntry[];
  transactionMap?: AuditAlertData;
}

/** One deposit with its offer. A fee of 0 = that audit is passed. */
export interface AuditEntry {
  createTime: number;
  rechargeAmount?: Amount;
  /** Bet so far, of what `rechargeAudit` demands. */
  rechargeRemindAudit?: Amount;
  rechargeAudit?: Amount;
  rechargeFee?: Amount;
  favorableAmount?: Amount;
  favorableRemindAudit?: Amount;
  favorableAudit?: Amount;
  favorableFee?: Amount;
}
