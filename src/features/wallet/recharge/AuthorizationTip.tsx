/*
 * Shows two fixed lines of help in a modal that closes by its icon or by a tap on the mask. It
 * keeps no state: closing only calls onClose, and the caller has to stop rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

/** Tells where the payment app shows the code that some methods ask for. */
export function AuthorizationTip({ onClose }: { onClose: () => void }) {
  return (
    <AppModal
      header={t('view.local.deposit.deposit.authorizationTipTitle')}
      closeIcon
      closeOnMask
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.texts}>
        <Text style={styles.text}>{t('view.local.deposit.deposit.authorizationTipContentOne')}</Text>
        <Text style={styles.text}>{t('view.local.deposit.deposit.authorizationTipContentTwo')}</Text>
      </View>
    </AppModal>
  );
}

/**
 * The text colour is worked out against the same ASSISET_BG_COLOR that paints the box. Change one
 * without the other and the contrast is measured against the wrong ground.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: AppTheme.ASSISET_BG_COLOR },
  texts: { gap: 6, paddingHorizontal: 16, paddingVertical: 32 },
  text: {
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: readable(AppTheme.MAIN_TXT_COLOR, AppTheme.ASSISET_BG_COLOR),
  },
});
