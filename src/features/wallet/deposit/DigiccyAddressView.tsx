/*
 * Shows the address of one method in a dialog, as a QR code that can be saved and as text that can
 * be copied. The method comes in as `item`, and together with the remaining props it goes to
 * `useAccountChange`, whose answer decides whether a notice stands above the content. Saving and
 * copying use the very values that are drawn, so picture, text and buttons can't differ within one
 * drawing. Closing is left to the owner, who stops rendering the dialog.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppModal } from '@/common/components/modal/AppModal';
import { RemoteImage } from '@/common/components/RemoteImage';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { saveImage } from '@/common/device/saveImage';
import { t } from '@/core/i18n/i18n';
import { device } from '@/platform/device';
import type { MethodChoice } from '@/store/slices/depositReducer';
import { AppTheme } from '@/theme/AppTheme';
import { onWhite } from '@/theme/ink';
import { onCopy } from '../payment/onCopy';
import { AccountChanged } from './AccountChanged';
import { type ShownAccount, useAccountChange } from './useAccountChange';

/**
 * `method` is taken out because `item` fills its place; what else the hook needs passes through
 * unchanged as `shown`.
 */
interface Props extends Omit<ShownAccount, 'method'> {
  item: MethodChoice;
  onClose: () => void;
}

/** Where coins go, to be scanned or copied. */
export default function DigiccyAddressView({ item, onClose, ...shown }: Props) {
  // The defaults turn a missing address or picture into a string, which image, copying and saving
  // below can take.
  const { aliasName, payName, imgUrl, address = '', addressQrcodeUrl = '' } = item;
  const hasChanged = useAccountChange({ ...shown, method: item });
  // Android is asked once, as the dialog opens, so that the question doesn't first come up at the
  // press on saving. Nothing waits for the answer: the address shows meanwhile.
  useEffect(() => {
    if (device.platform === 'android') void requestReadPermission();
  }, []);
  // The notice stands outside the ScrollView, so it stays in sight however far the member scrolls.
  return (
    <AppModal header={aliasName || payName} closeIcon closeOnMask onClose={onClose} innerStyle={styles.box}>
      {hasChanged ? <AccountChanged /> : null}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.name}>
          <RemoteImage uri={imgUrl} style={styles.icon} resizeMode="contain" placeholder={false} />
          <Text style={styles.nameText}>{aliasName || payName}</Text>
        </View>
        <View style={styles.card}>
          <RemoteImage uri={addressQrcodeUrl} style={styles.code} resizeMode="contain" placeholder={false} />
          <Button text="savePhone" onPress={() => void saveImage(addressQrcodeUrl)} />
        </View>
        <View style={styles.card}>
          <Text style={styles.label}>{t('view.local.deposit.deposit.depositDetail.numberAddress')}</Text>
          <Text style={styles.address} selectable>
            {address}
          </Text>
          <Button text="copyText" onPress={() => void onCopy(address)} />
        </View>
      </ScrollView>
    </AppModal>
  );
}

/**
 * `text` is the last part of a translation key, so another button needs its key in the
 * translations as well as in this type. The press area reaches 8 beyond the border on each side.
 */
function Button({ text, onPress }: { text: 'savePhone' | 'copyText'; onPress: () => void }) {
  return (
    <AppPressable style={styles.button} onPress={onPress} hitSlop={8}>
      <Text style={styles.buttonText}>{t(`view.local.deposit.deposit.depositDetail.${text}`)}</Text>
    </AppPressable>
  );
}

/**
 * Fitted to white because the box is white under any theme; border and words of the buttons share
 * it.
 */
const ACCENT = onWhite(AppTheme.OUTSTAND_FONT_COLOR);

/**
 * The box takes at most 85% of the height it is given, and what doesn't fit is scrolled. The
 * address may wrap but gets no wider than its card.
 */
const styles = StyleSheet.create({
  box: { maxHeight: '85%', backgroundColor: '#fff', overflow: 'hidden' },
  content: { gap: 12, padding: 16 },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  icon: { width: 40, height: 40 },
  nameText: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: '#222' },
  card: {
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#e8e8e8',
  },
  code: { width: 140, height: 140 },
  label: { fontSize: 13, color: '#666' },
  address: { maxWidth: '100%', fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#222' },
  button: {
    paddingHorizontal: 18,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ACCENT,
  },
  buttonText: { fontSize: 13, color: ACCENT },
});
