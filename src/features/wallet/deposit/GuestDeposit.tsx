import { useState } from 'react';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { FirstUse } from '@/common/components/FirstUse';
import { isTodaysMark } from '@/common/tools/dayMark';
import type { History } from '@/containers/convertHistory';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { ActionPromptView } from '../ActionPromptView';
import { useShownPage } from '../saving/useShownPage';

const loadWarning = () => import('@/features/popups/guest/RiskWarningModal');

/** What a guest finds in place of the deposit page until they have a security password. */
export function GuestDeposit({ index, history }: { index?: number; history: History }) {
  const { isCommonSport, securitycode, lm_securitycode } = useEmptyImages();
  const [isWarned, setWarned] = useState(false);
  const warn = async () => setWarned(!isTodaysMark(await CacheTool.getData('showOneTimes')));
  useShownPage({ page: 0, index, history, load: () => void warn() });
  return (
    <>
      <ActionPromptView
        img={isCommonSport ? lm_securitycode : securitycode}
        content={t('view.local.deposit.deposit.touristTips')}
        title={t('view.local.deposit.deposit.touristSetting')}
        onClick={() => history.push('securityCenter')}
      />
      {isWarned ? <FirstUse load={loadWarning} props={{ onClose: () => setWarned(false) }} /> : null}
    </>
  );
}
