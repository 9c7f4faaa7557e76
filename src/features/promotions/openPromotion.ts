import type { ActivityMessage } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { navigation } from '@/core/navigation/navigation';
import { measureOf } from './pictureMeasures';

/** Opens a promotion's page, which draws its head from the list's record. */
export async function openPromotion(promotion: ActivityMessage): Promise<void> {
  await CacheTool.set('promotionItem', { ...promotion, getStyle: measureOf(promotion) });
  navigation.push('promotionDetails', { searchId: promotion.searchId, fromAD: false });
}
