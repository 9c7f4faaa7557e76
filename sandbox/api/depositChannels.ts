/*
 * Describes the ways to pay in. The index call lists the channels, and each channel then has a
 * path of its own, built at load from its code, which answers with its methods or, for agents,
 * with a list of people. shownMethod puts together limits, rates, receiving account and form
 * fields from the tables and the site's settings. The helpers for limits, coins and diamonds are
 * also used when a deposit is placed, so what is shown and what is accepted rest on the same
 * rules.
 */
import type {
  CreditAgent,
  DepositChannel,
  DepositMethod,
  DepositMethodList,
  DepositTutorial,
} from '../../src/api/deposit.ts';
import { bankName, currencies, type Texts } from '../content/currencies.ts';
import { picture } from '../content/files.ts';
import {
  agents,
  type ChannelSpec,
  channels,
  counterWays,
  type MethodSpec,
  questions,
} from '../content/money/channels.ts';
import { coinOf } from '../content/money/coins.ts';
import { payerFields } from '../content/money/payerFields.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { masked } from './memberRecord.ts';
import { type ApiTable, type Call, forMembers, ok } from './types.ts';

type MemberCall = Call & { member: Member };

/** Diamonds for one unit of money. */
export const DIAMOND_RATE = 10;

const icon = (name: string) => picture(`deposit/${name}`);
/**
 * The text is encoded because a slash or question mark in it would otherwise change the path.
 */
export const qrPicture = (text: string) => `/qr/${encodeURIComponent(text)}.png`;

/** The member names a number of coins, not a sum of money. */
export const isInCoins = ({ kind }: ChannelSpec, { byLink }: MethodSpec): boolean =>
  kind === 'coin' && !byLink;

/**
 * The wallet comes either with the `result.` prefix or without it. The prefixed one wins whenever
 * it is present, even if it is empty.
 */
export const isDiamonds = ({ fields }: Call): boolean =>
  (fields['result.walletType'] ?? fields.walletType) === 'liveWallet';

/**
 * These are kinds of channels, not codes; the index leaves them out when diamonds are being
 * bought.
 */
const NOT_FOR_DIAMONDS = ['fast', 'agents', 'ownCoin'];

/** The two coins are one and the same but for the name, which the kind of site decides. */
const ownCoinName = ({ state }: Call): Texts =>
  state.settings.category === 'sport' ? ['Drusk币', 'Drusk coins'] : ['Velqa币', 'Velqa coins'];

/** Money of the tables in the site's currency; coins stay what they are. */
export function limitsOf(channel: ChannelSpec, method: MethodSpec, { state }: Call): [number, number] {
  // With a worth of 1000, the default limits of 100 and 50,000 become 100,000 and 50,000,000.
  // Where coins are named the factor is 1, since the limits then count coins.
  const worth = isInCoins(channel, method) ? 1 : currencies[state.settings.currency].worth;
  const [least, most] = method.limits ?? [100, 50_000];
  return [least * worth, most * worth];
}

function shownChannel(channel: ChannelSpec, call: Call): DepositChannel {
  const { locale } = call.fields;
  const { code, kind, discount = false, recommend = false } = channel;
  const isOwnCoin = kind === 'ownCoin';
  // The site's own coin is treated as a coin here, but isInCoins does not include it: its deposits
  // are named in money.
  const isCoin = kind === 'coin' || isOwnCoin;
  // independentDigiccyChannel is sent for coins alone, and is empty unless the coin is the site's
  // own.
  return {
    code,
    name: say(locale, ...(isOwnCoin ? ownCoinName(call) : channel.name)),
    iconUrl: icon(channel.picture),
    channelAccountType: isCoin ? '3' : kind === 'bank' ? '1' : '2',
    ...(isCoin ? { independentDigiccyChannel: isOwnCoin ? 'velqadrusk_digiccy' : '' } : {}),
    discount,
    recommend,
    recommendImg: recommend ? icon('recommend') : '',
  };
}

/** A fast-recharge channel leads to a page that knows the member by its ticket. */
function fastRecharge(call: MemberCall): Partial<DepositChannel> {
  const { state, siteUrl, member } = call;
  // A ticket is asked for whenever the channels are listed, not when the member opens the page.
  const ticket = state.shop.enter(member, 'main');
  const fastUrl = `${siteUrl}shop/?ticket=${ticket}&lang=${say(call.fields.locale, 'zh', 'en')}`;
  return { fastUrl, switchValue: state.settings.fastInApp };
}

/**
 * Both languages are sent whatever locale was asked for; each entry carries its own in `local`.
 */
const tutorials = (): DepositTutorial[] => [
  {
    tutorialsType: '1',
    local: 'zh_CN',
    content:
      '<p><b>1.</b> 在钱包或交易所买入 USDT。</p><p><b>2.</b> 复制本页的收款地址，核对协议后转出。</p><p><b>3.</b> 链上确认后自动到账，通常需要 1-5 分钟。</p>',
  },
  {
    tutorialsType: '1',
    local: 'en_US',
    content:
      '<p><b>1.</b> Buy USDT in a wallet or at an exchange.</p><p><b>2.</b> Copy the address on this page, check the protocol and send the coins.</p><p><b>3.</b> They arrive once the chain has confirmed them, mostly within five minutes.</p>',
  },
];

/** The account that has taken the place of another. */
const successorOf = (account: string) =>
  account.replace(/\d(?!x)/g, (digit) => String((Number(digit) + 1) % 10));

function receivingAccount({ to }: MethodSpec, isNew: boolean): Partial<DepositMethod> {
  // The result is spread into the method, so a method without a receiving account simply lacks
  // these keys.
  if (!to) return {};
  const { code, holder, branch = '', qr, protocol, isOpen } = to;
  // The replacement raises each digit by one, with 9 turning into 0, except a digit right before
  // an x. So 0x19af becomes 0x20af and keeps its prefix. The result is the same on every call,
  // which keeps the new account stable between requests.
  const account = isNew ? successorOf(to.account) : to.account;
  // Drawn from the account chosen above, so that the picture and the text lead to the same place
  // after a change of accounts.
  const code2d = qr ? qrPicture(account) : '';
  // An open account is sent as an address with its code; any other has its code under qrCodeUrl.
  // Without a code the value is an empty string.
  return {
    code,
    account,
    fullName: holder,
    openAcountName: branch,
    ...(protocol ? { digiccyProtocol: protocol } : {}),
    ...(isOpen ? { address: account, addressQrcodeUrl: code2d } : { qrCodeUrl: code2d }),
  };
}

function shownMethod(channel: ChannelSpec, method: MethodSpec, call: Call): DepositMethod {
  const { state, siteUrl } = call;
  const { locale } = call.fields;
  const { currency } = state.settings;
  const tell = (texts: Texts) => say(locale, ...texts);
  const isCoin = channel.kind === 'coin' || channel.kind === 'ownCoin';
  const inCoins = isInCoins(channel, method);
  const [least, most] = limitsOf(channel, method, call);
  const name = tell(channel.kind === 'ownCoin' ? ownCoinName(call) : method.name);
  // Found by the method's bankCode and the site's currency. Whether there is one decides if a rate
  // and the tutorials are sent.
  const coin = coinOf(method.bankCode, currency);
  const isIndian = currency === 'INR' && channel.kind === 'bank';
  // The form sends searchId back as `account`, and quote finds the method by it. Optional parts
  // are spread in, so those that do not apply leave no key behind. Form fields are left empty for
  // methods by link, which matches the check made when the deposit is placed.
  return {
    id: method.id,
    searchId: `sid${method.id}`,
    payName: name,
    aliasName: name,
    customBankName: method.of ? tell(method.of) : name,
    imgUrl: icon(method.picture),
    bankCode: channel.kind === 'ownCoin' && state.settings.category === 'sport' ? 'DRUSK' : method.bankCode,
    recommend: method.recommend ?? false,
    type: method.byLink ? '2' : '1',
    accountType: method.needsCode ? '10' : '1',
    depositWay: `${channel.code}_${method.bankCode}`,
    rechargeType: `${channel.code}_deposit`,
    // There are no cents of a dong to tell payers apart by.
    randomAmount: Boolean(method.randomAmount) && currency !== 'VND',
    supportInputAmount: !method.onlyQuick,
    quickMoneys: (method.quick ?? []).map((sum) => String(inCoins ? sum : sum * currencies[currency].worth)),
    singleDepositMin: least,
    singleDepositMax: most,
    ...(isCoin ? { digiccySingleDepositMin: least, digiccySingleDepositMax: most } : {}),
    ...(coin ? { digiccyExchangeRate: asAmount(coin.price) } : {}),
    ...(method.remark
      ? { remarkName: say(locale, '温馨提示', 'Please note'), remark: tell(method.remark) }
      : {}),
    ...(channel.process
      ? { processName: say(locale, '到账说明', 'Process'), process: tell(channel.process) }
      : {}),
    ...(isIndian ? { ifsc: 'WHAL0001088', upi: 'whalisle@upi' } : {}),
    tutorialsMobile: coin ? tutorials() : [],
    domain: siteUrl,
    ...receivingAccount(method, state.settings.newAccounts),
    depositFieldJsons: method.byLink ? [] : payerFields(channel.fields ?? [], locale),
    openCollectQuestion: Boolean(method.byLink),
  };
}

/** Whoever has a bound card pays from that one. */
function payersCard({ member, fields }: MemberCall): Partial<DepositMethodList> {
  // Just the account stored under `bank` counts here; other payout accounts are passed over.
  const card = member.payoutAccounts.get('bank');
  if (!card) return { forceBankcard: false };
  // The card number goes out masked, and details missing from the card become empty strings. The
  // keys carry the `result.` prefix that the deposit form's own fields use.
  return {
    forceBankcard: true,
    payerBankcard: {
      'result.payerName': card.realName ?? '',
      'result.playerBank': bankName(card.bankName ?? '', fields.locale),
      'result.playerBankcardNumber': masked(card.bankcardNumber ?? '', 4, 4),
      'result.playerOpenAccountName': card.bankDeposit ?? '',
    },
  };
}

function methodsOf(channel: ChannelSpec, call: MemberCall): DepositMethodList | CreditAgent[] {
  const { state, fields } = call;
  const named = ({ name }: { name: Texts }) => say(fields.locale, ...name);
  if (channel.kind === 'agents') {
    // Agents have no methods to choose from, so the answer is a plain list instead of the object
    // used for the other channels.
    return agents.map((agent) => ({
      id: agent.id,
      account: agent.account,
      aliasName: named(agent),
      imgUrl: icon('agent'),
    }));
  }
  // Several methods may share one coin, for instance over different protocols. The Set names each
  // coin once and keeps the order in which they first appear.
  const coins = [...new Set(channel.methods.map(({ bankCode }) => bankCode))];
  // The parts below depend on the channel: coin types for coins, the payer's card for the company
  // channel and the ways of paying for the counter. The diamond rate depends on the wallet asked
  // for instead.
  return {
    arrayList: channel.methods.map((method) => shownMethod(channel, method, call)),
    hide: state.settings.hiddenAccounts,
    ...(channel.kind === 'coin'
      ? { digiccyTypes: coins.map((bankcode) => ({ bankcode, bankImg: icon(bankcode) })) }
      : {}),
    ...(channel.code === 'company' ? payersCard(call) : {}),
    ...(channel.code === 'counter'
      ? { counterRechargeTypes: counterWays.map((way) => ({ code: way.code, name: named(way) })) }
      : {}),
    ...(isDiamonds(call) ? { diamondRate: DIAMOND_RATE } : {}),
    questionArray: questions.map(({ key, reason }) => ({ key, reason: say(fields.locale, ...reason) })),
  };
}

/** The ways to pay in, and what each of them needs to know. */
export const depositChannels: ApiTable = {
  '/mobile-api/v5/depositOrigin/index.html': forMembers((call) =>
    ok(
      channels
        .filter(({ kind }) => !isDiamonds(call) || !NOT_FOR_DIAMONDS.includes(kind))
        .map((channel) => ({
          ...shownChannel(channel, call),
          ...(channel.kind === 'fast' ? fastRecharge(call) : {}),
        })),
    ),
  ),
  ...Object.fromEntries(
    channels.map((channel) => [
      `/mobile-api/v5/depositOrigin/${channel.code}.html`,
      forMembers((call) => ok(methodsOf(channel, call))),
    ]),
  ),
};
