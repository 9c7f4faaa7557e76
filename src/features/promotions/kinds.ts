import type { ImageSourcePropType } from 'react-native';
import type { ApplyResult } from '@/api/activity';
import type { ActivityMessage } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import type { Colour } from '@/theme/themeValues';

/** What the member sees of an application: it went through or not, or the member still has something to choose. */
export type ApplyView = 'granted' | 'refused' | 'signUp' | 'deposits';

interface Kind {
  icon: ImageSourcePropType;
  /** What the promotion rewards. */
  about: () => string;
  /** Nobody applies for these: they are for reading, or come by themselves. */
  isForReading?: boolean;
  /** Opens the red packet in place of an application. */
  isRedPacket?: boolean;
  /** The bonus goes with a single deposit, which the member picks. */
  isPerDeposit?: boolean;
  /** The member takes part first and is paid by how far they come. */
  needsSignUp?: boolean;
  /** What a refusal says beside the server's words. */
  listsConditions?: boolean;
}

const nothing = () => '';
const gift = require('@/images/discount/discount_icon_other.webp');

/** By the site's code. A kind that isn't here is applied for like any other. */
const kinds: Record<string, Kind> = {
  '': { icon: gift, about: nothing, isForReading: true },
  content: { icon: gift, about: nothing, isForReading: true },
  back_water: { icon: gift, about: nothing, isForReading: true },
  money: {
    icon: require('@/images/discount/discount_icon_packet.webp'),
    about: () => t('view.local.redPacket.chanceForPrizeDrawing'),
    isRedPacket: true,
  },
  effective_transaction: {
    icon: require('@/images/discount/discount_icon_transaction.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.effective'),
    needsSignUp: true,
  },
  profit_loss: {
    icon: require('@/images/discount/discount_icon_debate.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.profit'),
    needsSignUp: true,
  },
  deposit_send: {
    icon: require('@/images/discount/discount_icon_deposit.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.deposit'),
    isPerDeposit: true,
  },
  regist_send: {
    icon: require('@/images/discount/discount_icon_register.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.regist'),
  },
  everyday_first_deposit: {
    icon: require('@/images/discount/discount_icon_dailyfirst.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.everydayFirstDeposit'),
  },
  first_deposit: {
    icon: require('@/images/discount/discount_icon_firstdeposit.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.firstDeposit'),
    listsConditions: true,
  },
  second_deposit: {
    icon: require('@/images/discount/discount_icon_seconddeposit.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.secondDeposit'),
    listsConditions: true,
  },
  third_deposit: {
    icon: require('@/images/discount/discount_icon_thirddeposit.webp'),
    about: () => t('view.local.promotion.promotions.typeDecs.thirdDeposit'),
    listsConditions: true,
  },
};

const other: Kind = { icon: gift, about: nothing };

export const kindOf = (code: string | null | undefined): Kind =>
  Object.hasOwn(kinds, code ?? '') ? (kinds[code ?? ''] as Kind) : other;

/** Sites say in either of two fields that a promotion is over. */
const isOver = ({ status, activityCode }: ActivityMessage) => [status, activityCode].includes('finished');

/** Whether there is anything to press on the promotion's page. */
export const hasButtons = (promotion: ActivityMessage): boolean =>
  !kindOf(promotion.code).isForReading && !isOver(promotion);

/** Which view shows the first answer to an application. */
export function viewOf(code: string | undefined, { status, applyDetails }: ApplyResult): ApplyView {
  const { needsSignUp, isPerDeposit } = kindOf(code);
  if (needsSignUp) return 'signUp';
  if (isPerDeposit) return applyDetails?.length ? 'deposits' : 'refused';
  return Number(status) === 1 ? 'granted' : 'refused';
}

interface StateBadge {
  text: string;
  fill?: Colour;
}

/** How a card says whether its promotion runs. */
export function stateBadge({ status }: ActivityMessage): StateBadge {
  switch (status) {
    case 'processing':
      return {
        text: t('view.local.promotion.promotionApplyStatus.processing'),
        fill: AppTheme.PRAMOTION_STATE_PROCESSING,
      };
    case 'finished':
      return {
        text: t('view.local.promotion.promotionApplyStatus.finished'),
        fill: AppTheme.PRAMOTION_STATE_FINISHED,
      };
    case 'notStarted':
      return {
        text: t('view.local.promotion.promotionApplyStatus.notStarted'),
        fill: AppTheme.PRAMOTION_STATE_NOTSTARTED,
      };
    default:
      return { text: '' };
  }
}
