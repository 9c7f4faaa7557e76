/*
 * Puts the sign-in panel together: header, one of three contents, and footer. The rules come
 * before a reward just won, and the reward before the grid of days. The footer's way back follows
 * the same order, so a member who opens the rules from the reward returns to the reward first. The
 * reward and the days belong to the caller; the panel itself remembers whether the rules are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SignDetail } from '@/api/task';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { lowerCorners } from '../popupLook';
import type { Grade, Won } from './DailySign';
import { type SignButtonLook, SignFooter } from './SignFooter';
import { SignGrid } from './SignGrid';
import { SignHeader } from './SignHeader';
import { SignRulesView } from './SignRulesView';
import { SignSuccess } from './SignSuccess';

interface Props extends SignButtonLook {
  /** Nothing for visitors, and until the server has told. */
  detail?: SignDetail;
  /**
   * False also for a member whose days have not been told yet, which disables the button.
   */
  maySign: boolean;
  onSign: () => void;
  onTotalSign: (grade: Grade) => void;
  /** What a claim has just brought; it makes way for the days once the member has seen it. */
  won?: Won;
  /**
   * Has to clear `won`: the panel holds no copy, so the reward would otherwise stay in the place
   * of the days.
   */
  onWonSeen: () => void;
  onClose: () => void;
}

export default function SignPanel({
  detail,
  maySign,
  onSign,
  onTotalSign,
  won,
  onWonSeen,
  onClose,
  ...look
}: Props) {
  const [showsRules, setShowsRules] = useState(false);
  return (
    <AppModal
      label={t('view.local.home.sign.signEveryDay')}
      header={<SignHeader detail={detail} />}
      closeIcon
      closeOnMask
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.panel}>
        {showsRules ? (
          <SignRulesView contentHtml={detail?.rules ?? ''} />
        ) : won ? (
          <SignSuccess won={won} />
        ) : (
          <SignGrid signDetailData={detail} onTotalSign={onTotalSign} />
        )}
        <SignFooter
          {...look}
          isSigned={detail?.continueSign === false}
          isDisabled={!maySign}
          onSign={onSign}
          onBack={showsRules ? () => setShowsRules(false) : won && onWonSeen}
          onRules={showsRules || !detail?.rules ? undefined : () => setShowsRules(true)}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent' },
  panel: {
    paddingTop: 14 * UIMacro.WIDTH_PERCENT,
    paddingBottom: 16 * UIMacro.WIDTH_PERCENT,
    backgroundColor: '#fff',
    ...lowerCorners,
  },
});
