import type { ApiEnvelope, Fields } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, http, query } from './method';
import type { Amount, AuditAlertData, Id, WithdrawalInfo } from './types';

/** Paying in and out. */
export const deposit = {
  getWithDraw: form<ApiEnvelope<WithdrawalInfo>>(mobileApi.fund.getWithDraw),
  getWithdrawFee: form<ApiEnvelope<WithdrawalFeeQuote>, WithdrawalRequest>(mobileApi.fund.withdrawFee),
  setSubmitWithdraw: form<ApiEnvelope<WithdrawalResult>, SubmitWithdrawParams>(mobileApi.fund.submitWithdraw),
  getAuditLog: query<ApiEnvelope<AuditLogData>>(mobileApi.fund.getAuditLog),
  getDepositOriginInit: form<ApiEnvelope<DepositChannel[]>, WalletQuery>(mobileApi.deposit.index),
  /** Each channel has a path of its own. "agentCredit" answers a list of agents, every other its methods. */
  getDepositOriginChannel: (code: string, params?: WalletQuery) =>
    http.ajaxPost<ApiEnvelope<DepositMethodList | CreditAgent[]>>(mobileApi.deposit.root + code, {
      ...params,
    }),
  getDepositOriginSearchSale: form<ApiEnvelope<DepositSales>>(mobileApi.deposit.searchSale),
  getDigiccyrQrcode: query(mobileApi.deposit.digiccyrQrcode),
  getConfirmBindingBankcard: form<ApiEnvelope<BankBinding>>(mobileApi.deposit.confirmBindingBankcard),
  setDepositOriginBitCoinPay: form(mobileApi.deposit.bitcoinPay),
  setDepositOriginOnlinePay: form<ApiEnvelope<PaymentLink>>(mobileApi.deposit.onlinePay),
  setDepositOriginCompanyPay: form(mobileApi.deposit.companyPay),
  setDepositOriginElectronicPay: form(mobileApi.deposit.electronicPay),
  setDepositOriginScanPay: form<ApiEnvelope<PaymentLink>>(mobileApi.deposit.scanPay),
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
  /** Ends the path that answers the channel's methods. */
  code: string;
  name: string;
  iconUrl?: string;
  /** "3" = digital currency. */
  channelAccountType?: string;
  independentDigiccyChannel?: string;
  switchValue?: boolean;
  fastUrl?: string;
  discount?: boolean;
  recommend?: boolean;
  recommendImg?: string;
}

export interface DepositMethodList {
  arrayList?: DepositMethod[];
  /** More methods of the digital-currency channel, shown first. */
  arrayList1?: DepositMethod[];
  digiccyTypes?: { bankcode: string; bankImg?: string }[];
  /** Diamonds per unit of money. */
  diamondRate?: number;
  /** Only the receiving account's code shows; customer service tells the account. */
  hide?: boolean;
  forceBankcard?: boolean;
  payerBankcard?: Fields;
  counterRechargeTypes?: { name: string; code: string }[];
  questionArray?: { reason: string; key: string }[];
}

export interface DepositMethod {
  id?: Id;
  searchId?: string;
  payName?: string;
  aliasName?: string;
  customBankName?: string;
  imgUrl?: string;
  recommend?: boolean;
  bankCode?: string;
  /** 2 = paid through a payment link; 1 on a digital-currency channel = the amount is in coins. */
  type?: Id;
  /** "10" to "12" need an authorization code. */
  accountType?: string;
  depositWay?: string;
  rechargeType?: string;
  randomAmount?: boolean;
  supportInputAmount?: boolean;
  quickMoneys?: Amount[];
  singleDepositMin?: number;
  singleDepositMax?: number;
  digiccySingleDepositMin?: number;
  digiccySingleDepositMax?: number;
  digiccyExchangeRate?: Amount;
  digiccyProtocol?: string;
  address?: string;
  addressQrcodeUrl?: string;
  remark?: string;
  remarkName?: string;
  tutorialsMobile?: DepositTutorial[];
  domain?: string;
  /** The receiving account. */
  code?: string;
  account?: string;
  fullName?: string;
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
  tutorialsType?: string;
  local?: string;
  content?: string;
}

/** One field that the payer fills in; the server decides which there are. */
export interface DepositField {
  id?: number;
  fieldName?: string;
  formInputName: string;
  inputType?: 'date' | 'select' | (string & {});
  type?: string;
  required?: boolean;
  /** A pattern for the value. */
  fieldNameRule?: string;
  rulePrompt?: string;
  tipsContent?: string;
  tips?: string;
}

export interface CreditAgent {
  id: Id;
  aliasName?: string;
  imgUrl?: string;
  account?: string;
}

export interface DepositSales {
  sales?: { id: Id; activityName: string }[];
  fee?: Amount;
  arrivalAmount?: Amount;
}

export interface BankBinding {
  binding?: { forceBindBankcard?: boolean; message?: string };
}

/** Without a link, `message` says why. */
export interface PaymentLink {
  transactionNo?: string;
  payLink?: string;
  message?: string;
}

export interface PaymentProblem {
  transactionNo: string;
  reason: string;
  type: string;
  siteId: Id;
}

export interface WithdrawalRequest {
  withdrawAmount: string;
  /** The way to pay out, by its code. */
  bankName: string;
  withdrawName: string;
  pixType?: string;
  pixAccount: string;
}

export interface WithdrawalFeeQuote extends AuditAlertData {
  counterFee?: Amount;
  administrativeFee?: Amount;
  deductFavorable?: Amount;
  actualWithdraw?: Amount;
  digiccyExchangeRate?: Amount;
  digiccyNum?: Amount;
  withdrawAuditCompletion?: boolean;
}

export interface SubmitWithdrawParams {
  withdrawAmount: string;
  'lm.token': string;
  bankName: string;
  originPwd: string;
  /** The captcha, "" when none was asked for. */
  code: string;
  withdrawName?: string;
  pixType?: string;
  pixAccount?: string;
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

export interface AuditEntry {
  createTime: number;
  rechargeAmount?: Amount;
  rechargeRemindAudit?: Amount;
  rechargeAudit?: Amount;
  rechargeFee?: Amount;
  favorableAmount?: Amount;
  favorableRemindAudit?: Amount;
  favorableAudit?: Amount;
  favorableFee?: Amount;
}
