/*
 * Lets the member choose between the provider's own app and the game's page inside this one.
 * Either choice first takes the dialog away through `onClose`, which by itself doesn't ask for the
 * money back. `onDecline` does that, and it is called here only when the app has not started.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { GameEntry, ThirdAppInfo } from '@/api/gameTypes';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { AppTheme } from '@/theme/AppTheme';
import { startThirdApp } from './startThirdApp';

interface Props {
  apiItem: Partial<GameEntry>;
  appInfo: ThirdAppInfo;
  onClose: () => void;
  /** The money has gone to the provider with the offer: whoever doesn't play there wants it back. */
  onDecline: () => void;
}

export function JumpThirdApp({ apiItem, appInfo, onClose, onDecline }: Props) {
  const openApp = () => {
    onClose();
    // The result is also false when the member was led to a download instead, so the money is
    // asked back then too.
    void startThirdApp(appInfo).then((isStarted) => isStarted || onDecline());
  };
  const openPage = () => {
    onClose();
    const { cover, name, gameId = 0, apiId, apiTypeId } = apiItem;
    // Without a `url` the page gets an empty link, and without a `gameId` it gets 0.
    navigation.push('enterGame', { gameLink: appInfo.url ?? '', cover, name, gameId, apiId, apiTypeId });
  };
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{t('view.local.tourist.jumpThirdAppTitle')}</Text>
      <DialogButton
        text={t('view.local.home.touristOpenApp')}
        onPress={openApp}
        fill={PRIMARY_BTN}
        style={[styles.button, styles.app]}
      />
      <DialogButton
        text={t('view.local.home.touristOpenH5')}
        onPress={openPage}
        fill={SECONDARY_BTN}
        style={[styles.button, styles.page]}
      />
    </View>
  );
}

const { PRIMARY_BTN, SECONDARY_BTN } = AppTheme;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 33 },
  title: { minHeight: 48, fontSize: 15, lineHeight: 22, textAlign: 'center', color: 'rgb(102, 102, 102)' },
  button: { width: '100%', maxWidth: 255 },
  app: { marginTop: 20 },
  page: { marginTop: 15 },
});
