/*
 * Draws a card of facts about the phone, the app and the member's address, with a button that
 * saves a picture of the screen. The address and name come in as props, the device facts are read
 * while rendering, and the label of the installed update is fetched after mounting. Until that
 * label arrives the version row is drawn with an empty one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { gradientFill } from '@/common/components/gradientFill';
import { FullModal } from '@/common/components/modal/FullModal';
import { useToast } from '@/common/components/overlay/OverlayLevel';
import { saveImage } from '@/common/device/saveImage';
import { localTime } from '@/common/tools/localTime';
import { t } from '@/core/i18n/i18n';
import { device } from '@/platform/device';
import { captureScreen } from '@/platform/screenshot';
import { installedUpdateLabel } from '@/platform/updates';
import { AppTheme } from '@/theme/AppTheme';
import type { PublicAddress } from './askPublicAddress';

interface Props extends PublicAddress {
  username: string;
  onClose: () => void;
}

/** What support needs to know of the member's phone, and a button that keeps a picture of it. */
export default function ServiceDeviceInfo({ username, ip, place, onClose }: Props) {
  const toast = useToast();
  const [update, setUpdate] = useState('');
  // `localTime` is passed uncalled, so it runs once on mounting and the time shown doesn't move
  // with later renders.
  const [openedAt] = useState(localTime);
  useEffect(() => {
    // The catch stands before the `then`, so a failed lookup becomes undefined and ends as an
    // empty label. A leading "v" turns into a dot: `v12` becomes `.12`.
    void installedUpdateLabel()
      .catch(() => undefined)
      .then((label = '') => setUpdate(label.replace(/^v/, '.')));
  }, []);

  // A fact that isn't known adds no entry, so no blank row or stray line is left. The texts also
  // serve as React keys and must differ from each other.
  const rows = [
    ...(username ? [t('view.local.customerService.account')(username)] : []),
    t('view.local.customerService.loginIP')(place, ip),
    t('view.local.customerService.phoneModel')(device.model),
    // A browser doesn't tell.
    ...(device.systemVersion
      ? [t('view.local.customerService.phoneSystemVersion')(device.systemVersion)]
      : []),
    t('view.local.customerService.appVersion')(device.appVersion, update),
    t('view.local.customerService.currentTime')(openedAt),
  ];
  // The second handler answers only a failed capture; a picture that was taken goes to `saveImage`
  // as a data address, along with the same `toast`.
  const capture = () =>
    captureScreen().then(
      (picture) => saveImage(`data:image/png;base64,${picture}`, {}, toast),
      () => toast.error(t('view.local.common.saveImage.fail')),
    );
  return (
    <FullModal title={t('view.local.customerService.deviceInformation')} onClose={onClose}>
      <View style={styles.card}>
        {rows.map((row, index) => (
          <View key={row} style={[styles.row, index > 0 && styles.line]}>
            <Text style={styles.text} numberOfLines={2}>
              {row}
            </Text>
          </View>
        ))}
      </View>
      <SubmitButton
        text={t('view.local.customerService.screenCapture')}
        onPress={capture}
        style={styles.button}
      />
    </FullModal>
  );
}

/**
 * Without a gradient in the theme both names are undefined, and the spread in `button` below then
 * adds nothing. A list with a single colour has the same result, as both ends are needed.
 */
const [start, end] = AppTheme.BUTTON_LINEAR_USE ? (AppTheme.BUTTON_LINEAR_BG_COLOR ?? []) : [];

const styles = StyleSheet.create({
  card: { margin: 15, paddingHorizontal: 15, borderRadius: 8, backgroundColor: AppTheme.SECTION_COLOR },
  row: { minHeight: 45, justifyContent: 'center' },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  button: { height: 41, marginHorizontal: 15, ...(start && end && gradientFill([start, end])) },
});
