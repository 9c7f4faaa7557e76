/*
 * Builds a member's money history from two sources: orders for deposits and withdrawals, and the
 * ledger for transfers, gifts and deposits without an order. Each movement becomes one record
 * holding what the list and the detail page need, and the two converters at the end add the fields
 * they share, in the caller's language. A movement that both sources know must come from one of
 * them only, or it would be listed twice. Sums stay in cents until they are written out.
 */
import type { FundRecordDetail, FundRecordRow } from '../../src/api/records.ts';
import { bankName, type Texts, wayOf } from '../content/currencies.ts';
import { picture } from '../content/files.ts';
import { providerWith } from '../content/games/catalogue.ts';
import { channels } from '../content/money/channels.ts';
import { say } from '../content/say.ts';
import type { Entry, EntryKind, Purse } from '../state/Ledger.ts';
import type { Member } from '../state/Members.ts';
import { asAmount, type Cents } from '../state/money.ts';
import type { Deposit, Withdrawal } from '../state/Orders.ts';
import type { Call } from './types.ts';

type MemberCall = Call & { member: Member };

/** A movement of the member's money, as the app lists it and as it shows it by itself. */
export interface FundRecord {
  id: string;
  at: number;
  type: string;
  status: Status;
  /** Less than 0 when it left. */
  sum: Cents;
  /**
   * Holds only what this kind of movement adds to the shared fields.
   */
  row: Partial<FundRecordRow>;
  /**
   * Spread over the shared fields, so a transactionMoney set here replaces the signed sum. A
   * transfer of 5000 cents out of the main wallet counts as minus 50 in the list but as 50.00 in
   * its details.
   */
  detail: FundRecordDetail;
}

/**
 * Also decides which ledger entries are shown at all: a kind without a name here is left out of
 * the history.
 */
export const TYPES = {
  deposit: ['存款', 'Deposit'],
  withdrawals: ['取款', 'Withdrawal'],
  transfers: ['转账', 'Transfer'],
  favorable: ['优惠', 'Promotion'],
  backwater: ['返水', 'Rebate'],
  recommend: ['推荐', 'Referral'],
} satisfies Partial<Record<EntryKind, Texts>>;

/**
 * The keys are themselves the status values sent to the app, so renaming one changes the answer.
 */
const STATUSES = {
  success: ['成功', 'Done'],
  failure: ['失败', 'Failed'],
  reject: ['已拒绝', 'Refused'],
  process: ['处理中', 'In progress'],
  pending: ['待审核', 'In review'],
  pending_pay: ['待支付', 'Not paid'],
  lssuing: ['出款中', 'Being paid'],
} satisfies Record<string, Texts>;
type Status = keyof typeof STATUSES;

const LIVE_WALLET: Texts = ['直播钱包', 'Live wallet'];

/** The site writes rates with commas. */
const rateOf = (price: Cents) => {
  // Only the whole part gets commas; the cents are kept as text, so a trailing zero survives.
  // 729050 cents gives 7290.50 and then 7,290.50.
  const [whole = '', cents] = asAmount(price).split('.');
  return `${Number(whole).toLocaleString('en-US')}.${cents}`;
};

function ofDeposit(order: Deposit, { fields, state }: MemberCall): FundRecord {
  const tell = (texts: Texts) => say(fields.locale, ...texts);
  const channel = channels.find(({ code }) => code === order.channel);
  const method = channel?.methods.find(({ id }) => id === order.method);
  const { no, at, sum, arrives, deal, purse, payer } = order;
  // An unsettled deposit that is made by link waits for the payment, any other for review. When
  // the channel or method can't be found, it counts as in review.
  const open = method?.byLink ? 'pending_pay' : 'pending';
  const status: Status = order.status === 'pending' ? open : order.status;
  // A deal names its own coin. Without one, the code is USDT for a USDT method and the site's
  // currency for the rest.
  const row: Partial<FundRecordRow> = {
    transactionWay: deal ? 'bitcoin_fast' : order.channel,
    bankCode: deal?.code ?? (method?.bankCode === 'USDT' ? 'USDT' : state.settings.currency),
    ...(deal ? { bitAmount: deal.coins } : {}),
    ...(purse === 'diamonds' ? { diamondValue: asAmount(arrives), walletType: tell(LIVE_WALLET) } : {}),
  };
  // The listed sum is what arrives, except for diamonds: there the arriving amount goes into
  // diamondValue, and the sum paid is listed instead.
  return {
    id: no,
    at,
    type: 'deposit',
    status,
    sum: purse === 'diamonds' ? sum : arrives,
    row,
    detail: {
      ...row,
      transactionTitle: say(fields.locale, '存款记录详情', 'Deposit details'),
      transactionNo: no,
      transactionWayName: method && tell(method.name),
      bankUrl: picture(`deposit/${method?.picture}`),
      customBankName: method?.bankCode === 'USDT' ? tell(method.name) : '',
      realName: payer['result.payerName'] ?? '',
      account: method?.to?.account,
      digiccyProtocol: method?.to?.protocol ?? '',
      bankOrder: payer['result.txid'] ?? '',
      digiccyExchangeRate: deal ? rateOf(deal.price) : '',
      rechargeAmount: asAmount(sum),
      rechargeTotalAmount: asAmount(arrives),
      poundage: asAmount(order.fee),
    } as FundRecordDetail,
  };
}

function ofWithdrawal(order: Withdrawal, { fields, member, state }: MemberCall): FundRecord {
  const { no, at, way, sum, deal, account } = order;
  const { name } = wayOf(way, state.settings.currency, fields.locale);
  // A successful order still has two faces, being paid and done. Pending turns into process and
  // failure into reject, so the order's own words never reach the app.
  const paid = order.isBeingPaid ? 'lssuing' : 'success';
  const status: Status = { pending: 'process', failure: 'reject', success: paid }[order.status] as Status;
  const row: Partial<FundRecordRow> = {
    transactionWay: deal ? 'bitcoin_fast' : way,
    bankCode: deal?.code ?? state.settings.currency,
    ...(deal ? { bitAmount: deal.coins } : {}),
  };
  // Looked up only for payouts to a bank. The name and picture come from the payout account as it
  // stands now, the last four digits from the order.
  const bank = way === 'bank' ? member.payoutAccounts.get('bank')?.bankName : undefined;
  // These ways have a picture under their own name; a way outside the list falls back to the one
  // called bank.
  const hasPicture = ['USDT', 'BTC', 'e-cny', 'velqa', 'pix'].includes(way);
  return {
    id: no,
    at,
    type: 'withdrawals',
    status,
    sum: -sum,
    row,
    detail: {
      ...row,
      transactionTitle: say(fields.locale, '取款记录详情', 'Withdrawal details'),
      transactionNo: no,
      transactionWayName: `${bank ? bankName(bank, fields.locale) : name} ${deal ? '' : `*${account.slice(-4)}`}`,
      bankUrl: picture(`deposit/${bank ?? (hasPicture ? way : 'bank')}`),
      bankCodeName: deal?.code,
      realName: member.realName,
      digiccyExchangeRate: deal ? rateOf(deal.price) : '',
      withdrawMoney: asAmount(sum),
      poundage: asAmount(-order.counterFee),
      administrativeFee: asAmount(order.administrativeFee),
      deductFavorable: asAmount(order.deductFavorable),
      rechargeTotalAmount: asAmount(order.pays),
    } as FundRecordDetail,
  };
}

/**
 * A purse such as provider:22 is cut down to 22 and looked up. No purse, the main one and a
 * provider that isn't found all give the main wallet's name.
 */
function purseName(purse: Purse | undefined, locale?: string): string {
  if (purse === 'diamonds') return say(locale, ...LIVE_WALLET);
  const provider = purse?.startsWith('provider:') && providerWith(purse.slice('provider:'.length));
  return provider ? say(locale, provider.name, provider.english) : say(locale, '中心钱包', 'Main wallet');
}

/** What the ledger alone knows of: money moved between wallets, and money that was given. */
function ofEntry(entry: Entry, index: number, call: MemberCall): FundRecord | undefined {
  const { locale } = call.fields;
  const { kind, from, to, about, at } = entry;
  // Withdrawals are left to their orders. Asking for own keys keeps inherited property names from
  // passing as a kind.
  if (!Object.hasOwn(TYPES, kind) || kind === 'withdrawals') return undefined;
  const type = kind as keyof typeof TYPES;
  // The deposits that have an order stand there.
  if (kind === 'deposit' && about) return undefined;
  // A transfer keeps the number it was given. Otherwise the number is the kind's first letter, the
  // time and the position: a favorable entry at 1700000000000 in position 4 becomes
  // F17000000000004. The position tells apart entries made in the same millisecond.
  const no = about && kind === 'transfers' ? about : `${kind.slice(0, 1).toUpperCase()}${at}${index}`;
  // The id rests on the position in the ledger, so it means the same entry only while entries keep
  // their places.
  const base = { id: `${kind}-${index}`, at, type };
  // These kinds have no second half to wait for, so they are done as soon as they are in the
  // ledger.
  if (kind !== 'transfers') {
    const sum = asAmount(entry.sum);
    const title = say(locale, ...TYPES[type]);
    return {
      ...base,
      status: 'success',
      sum: entry.sum,
      row: {},
      detail: {
        transactionTitle: title,
        transactionNo: no,
        transactionWayName: kind === 'favorable' ? title : '',
        transactionMoney: sum,
        deductFavorable: sum,
        rechargeAmount: sum,
        rechargeTotalAmount: sum,
      } as FundRecordDetail,
    };
  }
  // The second half of a transfer that took a while, and of one to the live wallet.
  if (from === 'transferring' || !from) return undefined;
  const { entries } = call.member.ledger;
  const isHalf = to === 'transferring' || !to;
  // The first half doesn't say where the money ends up, so the other entry with the same about is
  // sought. Main to transferring, then transferring to provider:22, becomes one record from main
  // to provider 22. While the second entry is missing, the transfer is in progress.
  const rest = isHalf ? entries.find((other) => other !== entry && other.about === about) : undefined;
  // The sign is seen from the main wallet: only money that leaves it is below 0.
  return {
    ...base,
    status: isHalf && !rest ? 'process' : 'success',
    sum: from === 'main' ? -entry.sum : entry.sum,
    row: {},
    detail: {
      transactionTitle: say(locale, '转账记录详情', 'Transfer details'),
      transactionNo: no,
      transactionMoney: asAmount(entry.sum),
      transferOut: purseName(from, locale),
      transferInto: purseName(rest?.to ?? to, locale),
    } as FundRecordDetail,
  };
}

/** All of the member's, newest first. */
export function fundRecords(call: MemberCall): FundRecord[] {
  const { member, state } = call;
  const orders = state.orders
    .of(member)
    .map((order) => (order.kind === 'deposit' ? ofDeposit(order, call) : ofWithdrawal(order, call)));
  // The position is taken before entries are dropped, so ids and numbers don't shift when an entry
  // is skipped.
  const entries = member.ledger.entries.flatMap((entry, index) => ofEntry(entry, index, call) ?? []);
  // Sorting works on a new array and leaves the order of the ledger alone, which the ids depend
  // on.
  return [...orders, ...entries].sort((one, other) => other.at - one.at);
}

const shared = ({ at, type, status, sum }: FundRecord, locale?: string) => ({
  createTime: at,
  transactionType: type,
  transactionTypeName: say(locale, ...TYPES[type as keyof typeof TYPES]),
  transactionMoney: asAmount(sum),
  status,
  statusName: say(locale, ...STATUSES[status]),
});

export const asRow = (record: FundRecord, locale?: string): FundRecordRow => ({
  ...shared(record, locale),
  ...record.row,
  id: record.id,
});

/**
 * The details must come last, since some of them replace a shared field.
 */
export const asDetail = (record: FundRecord, locale?: string): FundRecordDetail => ({
  ...shared(record, locale),
  ...record.detail,
});
