import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { isTodaysMark } from '@/common/tools/dayMark';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import type { History } from '@/core/navigation/convertHistory';
import { ActionPromptView } from '../ActionPromptView';
import { useShownPage } from '../saving/useShownPage';

/** The lobby has the warning, and shows it once however many ask for it. */
async function warn(): Promise<void> {
  if (isTodaysMark(await CacheTool.getData('showOneTimes'))) return;
  appEvents.emit('homePageType', { type: 'showRiskWarning' });
}

/** What a guest finds in place of the deposit page until they have a security password. */
export function GuestDeposit({ index, history }: { index?: number; history: History }) {
  const { isCommonSport, securitycode, lm_securitycode } = useEmptyImages();
  useShownPage({ page: 0, index, history, load: () => void warn() });
  return (
    <ActionPromptView
      img={isCommonSport ? lm_securitycode : securitycode}
      content={t('view.local.deposit.deposit.touristTips')}
      title={t('view.local.deposit.deposit.touristSetting')}
      onClick={() => history.push('securityCenter')}
    />
  );
}
