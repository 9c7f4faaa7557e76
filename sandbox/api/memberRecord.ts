/*
 * Gathers the member, the settings and the site's state into one record. memberRecord first has
 * waysOf make an entry for each payout way of the currency, with the bank card masked by
 * shownCard, and then derives the bank card, the coin flags and the combined bank list from those
 * entries. The code here writes nothing to the member.
 */
import type { BankCardEntry, BoundBankCard, MemberRecord } from '../../src/api/types.ts';
import { bankName, banksFor, currencies, isListed, wayOf } from '../content/currencies.ts';
import { picture } from '../content/files.ts';
import { coinScales } from '../content/money/coins.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { siteTime } from '../state/siteDay.ts';
import { hasSigned } from './dailySign.ts';
import type { Call } from './types.ts';
import { gradeOf } from './vip.ts';

/** The site shows members their own numbers only in part. */
export const masked = (text: string, head: number, tail: number): string =>
  text.length > head + tail ? `${text.slice(0, head)}****${text.slice(-tail)}` : text;

type MemberCall = Call & { member: Member };

/**
 * The place in this list is the key under which member.social keeps a binding: 0 is facebook, 1 is
 * google. Another key gives an empty bindType.
 */
const SOCIAL = ['facebook', 'google'];

function shownCard(card: BoundBankCard, locale?: string): BoundBankCard {
  const name = bankName(card.bankName ?? '', locale);
  // A copy, so the stored card keeps its full number. The spread comes first for the masked values
  // to win: 6217000012346066 becomes 6217****6066, while a number of eight digits is no longer
  // than head and tail together and stays whole.
  return {
    ...card,
    bankName: name,
    bankcardNumName: name,
    bankcardNumber: masked(card.bankcardNumber ?? '', 4, 4),
    bankAccount: masked(card.bankAccount ?? '', 2, 4),
  };
}

function waysOf({ member, state, siteUrl, fields: { locale } }: MemberCall): BankCardEntry[] {
  const { settings } = state;
  return currencies[settings.currency].ways.map((code) => {
    const account = member.payoutAccounts.get(code);
    // Only the bank card goes through shownCard; accounts of other ways are passed on as stored.
    const shown = code === 'bank' && account ? shownCard(account, locale) : account;
    // The picture is chosen by the stored bankName, since shownCard has put the display name in
    // its place. A bank that is not listed falls back to the picture named bank.
    const sign = code === 'bank' && isListed(account?.bankName) ? account?.bankName : code;
    const bankCardInfo = shown ? { ...shown, bankUrl: picture(`deposit/${sign}`) } : null;
    // The one wallet that explains itself.
    const logUrl = code === 'velqa' ? { logUrl: `${siteUrl}service/` } : {};
    return { ...wayOf(code, settings.currency, locale), ...logUrl, bankCardInfo };
  });
}

/** The member's own record, as the app's store takes it. */
export function memberRecord(call: MemberCall): MemberRecord {
  const { member, state } = call;
  const { locale } = call.fields;
  const { settings } = state;
  const bankCards = waysOf(call);
  // An unbound card is null in its entry and becomes undefined here, which gives hasBank false and
  // an empty object as bankcard.
  const bankcard = bankCards.find(({ code }) => code === 'bank')?.bankCardInfo ?? undefined;
  // Read from the member and not from the entries, so it is found even where the currency does not
  // offer BTC.
  const btc = member.payoutAccounts.get('BTC');
  const grade = `VIP${gradeOf(member, state)}`;
  // Entries exist for unbound ways too: isBit tells whether the site offers coins at all,
  // hasWithDraw whether this member has bound one.
  const coins = bankCards.filter(({ type }) => type === 'digiccy');
  // An empty nickname is sent as false. The phone keeps three digits in front and four behind, so
  // eleven digits lose their middle four.
  return {
    user: {
      username: member.username,
      nickname: member.nickname || false,
      realName: member.realName,
      realname: member.realName,
      guestPlayer: member.guest,
      phone: masked(member.phone?.number ?? '', 3, 4),
      phoneAreaCode: member.phone?.areaCode ?? '',
      hasPhone: Boolean(member.phone),
      hasPermissionPwd: Boolean(member.securityPassword),
      isSafePassword: Boolean(member.securityPassword),
      hasBank: Boolean(bankcard),
      hasBit: Boolean(btc),
      btc: btc ? { btcNumber: btc.bankcardNumber } : null,
      digiccy: { hasWithDraw: coins.some(({ bankCardInfo }) => bankCardInfo) },
      isBit: coins.length > 0,
      isCash: true,
      canWithdrawal: !member.guest,
      avatarUrl: '',
      liveBalance: asAmount(member.ledger.of('diamonds')),
      loginTime: member.signedInAt,
      lastLoginTime: member.signedInBefore && siteTime(state, member.signedInBefore),
      userSex: '',
    },
    bankCards,
    bankcard: bankcard ?? {},
    bankList: banksFor(settings.currency, locale),
    IntegratedBankList: settings.singlePayoutAccount
      ? bankCards.map(({ code, name }) => ({ value: code, text: name, type: code }))
      : [],
    IsWithdrawIntegration: settings.singlePayoutAccount,
    IsWithdrawIntegrationBinded: settings.singlePayoutAccount && member.payoutAccounts.size > 0,
    IsBankDepositHidden: !settings.bankBranch,
    isOpen: settings.textMessages,
    isSign: hasSigned(member, state),
    isThirdPartyLogin: settings.socialSignIn,
    isFirstRecharge: member.balance === 0,
    isNewRegister: false,
    isShowAbout: true,
    changePhoneSwitch: true,
    vipEquitySwitch: true,
    vipGrad: grade,
    vipGradCode: grade,
    totalDeposit: 0,
    realTimeRakebackSwitch: 1,
    currencyCode: settings.currency,
    timezone: currencies[settings.currency].timezone,
    digiccyAmountScale: coinScales,
    thirdPartyLoginParam: [...member.social].map(([tpType, bindValue]) => ({
      bindType: SOCIAL[Number(tpType)] ?? '',
      bindValue,
    })),
  };
}
