import type { ImageSourcePropType } from 'react-native';
import type { ActivityMenuItem } from '@/api/types';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import type { MainRoutes } from '@/core/navigation/routes';

export interface Offer {
  title: string;
  icon: ImageSourcePropType;
  route: keyof MainRoutes;
  isForVisitors?: boolean;
}

/** By the site's number. The limited-time offer, 5, has no page that could be opened. */
const kinds: Record<number, { icon: ImageSourcePropType; route: keyof MainRoutes; title?: () => string }> = {
  3: { icon: require('@/images/mine/my_icon_exchange.webp'), route: 'giftPackExchange' },
  4: { icon: require('@/images/mine/my_icon_roulette.webp'), route: 'roulette' },
  6: { icon: require('@/images/mine/my_icon_mobile.webp'), route: 'bindJackpotApply' },
  7: {
    icon: require('@/images/mine/my_icon_task.webp'),
    route: 'Task',
    title: () => t('view.local.minePage.task.title'),
  },
};

/** The offers that are open, in the site's order. */
export const offersOf = (menu: readonly ActivityMenuItem[]): Offer[] =>
  recordsIn(menu).flatMap(({ type, name = '', status }) => {
    const kind = kinds[type];
    return kind && status === true
      ? [{ icon: kind.icon, route: kind.route, title: kind.title?.() ?? name }]
      : [];
  });

/** All that a visitor can look at. */
export const visitorsOffer = (): Offer => ({
  title: t('view.local.promotion.promotionDetailContainer.manualFavorable'),
  icon: require('@/images/mine/my_icon_offlist.webp'),
  route: 'promotionActivity',
  isForVisitors: true,
});
