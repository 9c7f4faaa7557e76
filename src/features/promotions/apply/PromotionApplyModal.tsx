/*
 * Shows an application in a full-screen modal and picks the panel that fits its `view`. The
 * application is copied into state, since a sign-up made from here can still be refused:
 * `SpecialApplyPanel` then reports back, and the same modal goes on with the refusal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FullModal } from '@/common/components/modal/FullModal';
import { useLeaveWithPage } from '@/common/components/modal/useLeaveWithPage';
import { t } from '@/core/i18n/i18n';
import { ActivityTitleBar } from './ActivityTitleBar';
import { ApplicationFailed } from './ApplicationFailed';
import { ApplySuccessPanel } from './ApplySuccessPanel';
import { DepositOrderList } from './DepositOrderList';
import type { Application, Apply } from './PromotionApplyWorker';
import { SpecialApplyPanel } from './SpecialApplyPanel';

interface Props {
  application: Application;
  apply: Apply;
  onClose: () => void;
}

/** What came of an application, and what the member can still do about it. */
export default function PromotionApplyModal({ application, apply, onClose }: Props) {
  const [{ view, result, searchId, code }, show] = useState(application);
  useLeaveWithPage(onClose);
  // The three named views are taken first; whatever is left gets the panel with the sign-up
  // button.
  const draw = () => {
    const { applyDetails = [] } = result;
    if (view === 'deposits')
      return <DepositOrderList deposits={applyDetails} searchId={searchId} apply={apply} />;
    if (view === 'granted') return <ApplySuccessPanel result={result} />;
    if (view === 'refused') return <ApplicationFailed code={code} result={result} onClose={onClose} />;
    // Keeps `searchId` and `code`, as the refusal brings neither, and swaps the view and the
    // result together. The title bar reads the new result as well.
    const onRefused = (refusal: Application['result']) =>
      show({ searchId, code, view: 'refused', result: refusal });
    return (
      <SpecialApplyPanel
        code={code}
        result={result}
        searchId={searchId}
        apply={apply}
        onRefused={onRefused}
      />
    );
  };
  return (
    <FullModal title={t('view.local.promotion.promotionApplyStatus.activityApply')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.page} tabIndex={0}>
        <ActivityTitleBar title={result.actibityTitle} />
        {draw()}
      </ScrollView>
    </FullModal>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 12, paddingBottom: 30 } });
