import { StyleSheet, Text, View } from 'react-native';
import type { GameEntry, ThirdAppInfo } from '@/api/gameTypes';
import { gradientFill } from '@/common/components/gradientFill';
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
    void startThirdApp(appInfo).then((isStarted) => isStarted || onDecline());
  };
  const openPage = () => {
    onClose();
    const { cover, name, gameId = 0, apiId, apiTypeId } = apiItem;
    navigation.push('enterGame', { gameLink: appInfo.url ?? '', cover, name, gameId, apiId, apiTypeId });
  };
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{t('view.local.tourist.jumpThirdAppTitle')}</Text>
      <DialogButton
        text={t('view.local.home.touristOpenApp')}
        onPress={openApp}
        style={[styles.button, styles.app]}
        textStyle={styles.text}
      />
      <DialogButton
        text={t('view.local.home.touristOpenH5')}
        onPress={openPage}
        style={[styles.button, styles.page]}
        textStyle={styles.text}
      />
    </View>
  );
}

const { PRIMARY_BTN, SECONDARY_BTN, BUTTON_LINEAR_ANGLE } = AppTheme;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 33 },
  title: { minHeight: 48, fontSize: 15, lineHeight: 22, textAlign: 'center', color: 'rgb(102, 102, 102)' },
  button: { width: '100%', maxWidth: 255, borderRadius: 22.5 },
  app: { marginTop: 20, backgroundColor: PRIMARY_BTN },
  page:
    typeof SECONDARY_BTN === 'string'
      ? { marginTop: 15, backgroundColor: SECONDARY_BTN }
      : { marginTop: 15, ...gradientFill(SECONDARY_BTN, BUTTON_LINEAR_ANGLE) },
  text: { color: '#fff' },
});
