/*
 * Shows the outcome of a claim in a modal: an icon chosen by isGranted, a text and, if there is
 * one, an amount. It keeps no state; the close icon, a press on the mask and useLeaveWithPage all
 * share the owner's onClose.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { useLeaveWithPage } from '@/common/components/modal/useLeaveWithPage';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

/** What has come of a claim, as the member reads it. */
export interface ClaimResult {
  isGranted: boolean;
  /**
   * If absent or empty, the general failure text takes its place whatever isGranted says, so a
   * granted claim has to bring its own words.
   */
  content?: string;
  /** As it is written for the member. */
  money?: string;
}

interface Props {
  result: ClaimResult;
  onClose: () => void;
}

/** Says what has come of a claim, until the member closes it. */
export function ResultDialog({ result: { isGranted, content, money }, onClose }: Props) {
  useLeaveWithPage(onClose);
  return (
    <AppModal
      header={t('view.local.promotion.message')}
      closeIcon
      closeOnMask
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.content}>
        <Image source={isGranted ? success : warning} style={styles.icon} />
        <Text style={styles.text}>{content || t('view.local.common.operatedFail')}</Text>
        {money ? <Text style={styles.money}>{money}</Text> : null}
      </View>
    </AppModal>
  );
}

const success = require('@/images/pop_up_success.webp');
const warning = require('@/images/pop_up_warning.webp');

const { WIDTH_PERCENT } = UIMacro;

/**
 * Box and icon grow with the screen's width while the font sizes are fixed: at a factor of 1.5 the
 * icon measures 126.
 */
const styles = StyleSheet.create({
  box: { height: 359 * WIDTH_PERCENT, backgroundColor: '#fff' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
  icon: { width: 84 * WIDTH_PERCENT, height: 84 * WIDTH_PERCENT },
  text: { paddingHorizontal: 20, fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#333' },
  money: { fontSize: 26, fontWeight: 'bold', textAlign: 'center', color: '#c2410c' },
});
