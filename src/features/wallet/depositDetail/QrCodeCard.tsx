/*
 * Shows the method's QR code on a card, with a button that saves the picture to the phone and, for
 * some methods, one that opens the payment app. `handleQrCode` decides on the second button: the
 * text it returns is the label, and without a text there is no button.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DepositMethod } from '@/api/deposit';
import { AppPressable } from '@/common/components/AppPressable';
import { formStyles } from '@/common/components/form/FormPage';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { saveImage } from '@/common/device/saveImage';
import { wakeUp } from '@/common/device/wakeUp';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { handleQrCode } from '../payment/depositDetailTools';

/** The account as a picture for the camera of the payment app. */
export function QrCodeCard({ method }: { method: DepositMethod }) {
  // Both are optional in the type. The page mounts this card only for a method that has a
  // `qrCodeUrl`, so that default isn't met there.
  const { qrCodeUrl = '', bankCode = '' } = method;
  // Also governs the divider, which would otherwise stand beside a lone button. Each button has
  // `flex: 1`: two share the row equally, one fills it.
  const start = handleQrCode(method);
  return (
    <ShadowBoxView style={[formStyles.card, styles.card]}>
      <Text style={styles.title}>{t('view.local.deposit.depositCenterDetailContainer.scan')}</Text>
      <View style={styles.paper}>
        <RemoteImage uri={qrCodeUrl} style={styles.code} resizeMode="contain" placeholder={false} />
      </View>
      <View style={styles.buttons}>
        <AppPressable style={styles.button} onPress={() => void saveImage(qrCodeUrl)}>
          <Text style={styles.save}>{t('view.local.deposit.deposit.depositDetail.savePhone')}</Text>
        </AppPressable>
        {start ? (
          <>
            <View style={styles.divider} />
            <AppPressable style={styles.button} onPress={() => void wakeUp(bankCode)}>
              <Text style={styles.start}>{start}</Text>
            </AppPressable>
          </>
        ) : null}
      </View>
    </ShadowBoxView>
  );
}

/**
 * Scales with the screen's width, worked out once when the module loads. At a `WIDTH_PERCENT` of 1
 * the code is 180 wide, and the paper with its padding of 8 on both sides 196.
 */
const SIZE = 180 * UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, paddingTop: 14 },
  title: { fontSize: 15, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  // Cameras want the code on white, whatever the look.
  paper: { padding: 8, borderRadius: 8, backgroundColor: '#fff' },
  code: { width: SIZE, height: SIZE },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  button: { minHeight: 44, flex: 1, alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 18, backgroundColor: AppTheme.LINE_COLOR },
  save: { fontSize: 14, color: onPage(AppTheme.SAVE_QRCODE) },
  start: { fontSize: 14, color: onPage(AppTheme.WAKE_UP_BTN) },
});
