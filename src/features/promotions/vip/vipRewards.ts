import type { ImageSourcePropType } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';

interface Kind {
  title: string;
  icon: ImageSourcePropType;
}

/** How a kind of reward is called and drawn. One that only the site knows goes by the site's own word. */
export function getTransactionWayStatus(way: string): Kind {
  const kinds: Record<string, Kind> = {
    vip_promotion: {
      title: t('view.local.vip.privilege.vip_promotion'),
      icon: AppTheme.VIP_ICON_ADVANCE_BONUS,
    },
    vip_weekly: { title: t('view.local.vip.privilege.vip_weekly'), icon: AppTheme.VIP_ICON_WEEKLY_BONUS },
    vip_monthly: { title: t('view.local.vip.privilege.vip_monthly'), icon: AppTheme.VIP_ICON_MONTHLY_BONUS },
  };
  return kinds[way] ?? { title: way, icon: AppTheme.VIP_ICON_ADVANCE_BONUS };
}
