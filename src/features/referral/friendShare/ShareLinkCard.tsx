/*
 * Shows the member's link as a QR code and as text, with a button to save the one and copy the
 * other. The link comes from the summary in FriendShareContext, so the card must be rendered under
 * that provider.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { onCopy } from '../../wallet/payment/onCopy';
import { CardButton } from '../CardButton';
import { CardTitle, ReferralCard } from '../ReferralCard';
import { ShareQrCode } from '../ShareQrCode';
import { codeIn, saveShareImage } from '../shareImage';
import { useFriendShareController } from './FriendShareContext';

/** The member's link, to copy or for a camera. */
export function ShareLinkCard() {
  // The summary calls the link "code"; it is renamed because the QR content below takes that name.
  // A missing link becomes an empty string.
  const { code: link = '' } = useFriendShareController().summary;
  // One value for the picture on screen and the saved one, so the two can't differ. Copying takes
  // the link itself.
  const code = codeIn(link);
  useEffect(() => void requestReadPermission(), []);
  return (
    <>
      <CardTitle>{t('view.local.nationalPromotion.invitedPlayers')}</CardTitle>
      <ReferralCard>
        <ShareQrCode code={code} />
        <CardButton
          text={t('view.local.nationalPromotion.saveQRCode')}
          onPress={() => void saveShareImage(code)}
        />
        <View style={styles.frame}>
          <Text style={styles.link}>{link}</Text>
        </View>
        <CardButton text={t('view.local.mySharePage.copy')} onPress={() => void onCopy(link)} />
      </ReferralCard>
    </>
  );
}

/**
 * The link has no line limit: a long one wraps and the frame grows with it.
 */
const styles = StyleSheet.create({
  frame: { marginTop: 14, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: AppTheme.LINE_COLOR },
  link: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: onPage(AppTheme.MAIN_TXT_COLOR) },
});
