import type { BindBonusConf } from '@/api/activity';
import { groupedDecimal, leadingDecimal, toFixedNearest } from '@/core/decimals';
import type { UserRecord } from '@/store/slices/user';

/** What a member can do about an offer. */
export type OfferState = 'notQualified' | 'receive' | 'hasReceive' | 'goBind';

export type MemberAccounts = Pick<UserRecord, 'hasPhone' | 'hasBank' | 'hasBit' | 'digiccy'>;

/** Money can be paid out to any of them. */
export const hasPayoutAccount = ({ hasBank, hasBit, digiccy }: MemberAccounts): boolean =>
  Boolean(hasBank || hasBit || digiccy?.hasWithDraw);

export function stateOf(offer: BindBonusConf, member: MemberAccounts): OfferState {
  const { type, bind, isOnlyConstraint, onlyContraintsMsg } = offer;
  if (isOnlyConstraint && onlyContraintsMsg) return 'notQualified';
  if (type !== 'phone' && type !== 'bank') return 'goBind';
  if (bind) return 'hasReceive';
  const isBound = type === 'phone' ? member.hasPhone : hasPayoutAccount(member);
  return isBound ? 'receive' : 'goBind';
}

/** What binding this brings, as it is written for the member. */
export function rewardOf(
  offers: readonly BindBonusConf[],
  type: BindBonusConf['type'],
  currencySign = '',
): string | undefined {
  const reward = leadingDecimal(offers.find((offer) => offer.type === type)?.reward);
  return reward && currencySign + groupedDecimal(toFixedNearest(reward, 2));
}
