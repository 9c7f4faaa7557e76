/*
 * Gives the member everything needed to invite others: code and link with copy buttons, a QR code,
 * buttons to share the link or save the picture, and a row of community channels. All of it comes
 * from the one data object passed in. The card keeps no state; each press goes straight to a
 * helper for copying, sharing, saving or opening an address.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { MyRecommendData } from '@/api/share';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { device } from '@/platform/device';
import { openAddress } from '@/platform/openAddress';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import { onCopy } from '../../wallet/payment/onCopy';
import { ReferralCard } from '../ReferralCard';
import { ShareQrCode } from '../ShareQrCode';
import { saveShareImage } from '../shareImage';
import { shareInvitation } from '../shareInvitation';

/**
 * The number of channels at which the row is stretched from edge to edge. Any other number keeps
 * the fixed gap and starts from the left.
 */
const SPREAD = 6;

/**
 * The text is cut to one line on the screen, but the button copies the whole of it. The spoken
 * label adds the title, which tells the copy buttons for code and link apart.
 */
function CopyLine({ title, text }: { title: string; text: string }) {
  return (
    <>
      <Text style={styles.label}>{title}</Text>
      <View style={styles.frame}>
        <Text style={styles.copied} numberOfLines={1}>
          {text}
        </Text>
        <AppPressable
          hitSlop={12}
          onPress={() => void onCopy(text)}
          aria-label={`${t('view.local.nationalPromotion.copy')} ${title}`}
        >
          <Image source={copyIcon} style={styles.copyIcon} />
        </AppPressable>
      </View>
    </>
  );
}

/**
 * Only the shape of the icon counts, since Action tints it with the ink of the button's text.
 */
interface ActionProps {
  icon: ImageSourcePropType;
  text: string;
  onPress: () => void;
}

/**
 * Each button takes an equal share of the row, and its text may run to two lines before it is cut.
 */
function Action({ icon, text, onPress }: ActionProps) {
  return (
    <AppPressable style={styles.button} onPress={onPress}>
      <Image source={icon} style={styles.buttonIcon} tintColor={BUTTON_INK as string} />
      <Text style={styles.buttonText} numberOfLines={2}>
        {text}
      </Text>
    </AppPressable>
  );
}

/** The member's code, link and picture, and the ways to hand them on. */
export function InvitationCard({ data }: { data: MyRecommendData }) {
  const { shareCode = '', shareUrl = '', recommendedCommunityList } = data;
  // An empty list drops the heading along with the row.
  const channels = recordsIn(recommendedCommunityList);
  // Code and link are not interchangeable here: the QR code and the saved picture are made from
  // shareCode, while the share button hands on shareUrl. A channel opens iosLink on iOS and
  // androidLink on any other platform. The check on communityIcon keeps a missing icon from
  // becoming a path that ends in 'undefined'.
  return (
    <ReferralCard>
      <CopyLine title={t('view.local.nationalPromotion.shareCodeV2')} text={shareCode} />
      <CopyLine title={t('view.local.nationalPromotion.promotionLink')} text={shareUrl} />
      <View style={styles.qrCode}>
        <ShareQrCode code={shareCode} />
      </View>
      <View style={styles.buttons}>
        <Action
          icon={require('@/images/share/icon_share.webp')}
          text={t('view.local.nationalPromotion.invitedPlayers')}
          onPress={() => void shareInvitation(shareUrl)}
        />
        <Action
          icon={require('@/images/share/icon_downloadqr.webp')}
          text={t('view.local.nationalPromotion.saveQRCode')}
          onPress={() => void saveShareImage(shareCode)}
        />
      </View>
      {channels.length ? (
        <>
          <Text style={[styles.label, styles.method]}>{t('view.local.nationalPromotion.shareMethod')}</Text>
          <View style={[styles.channels, channels.length === SPREAD && styles.spread]}>
            {channels.map(({ communityIcon, iosLink = '', androidLink = '' }, index) => (
              <AppPressable
                key={communityIcon}
                aria-label={`${t('view.local.nationalPromotion.shareMethod')} ${index + 1}`}
                // A phone without that app has nothing to show for it.
                onPress={() => void openAddress(device.platform === 'ios' ? iosLink : androidLink)}
              >
                <RemoteImage
                  uri={communityIcon && `/fserver/files/${communityIcon}`}
                  style={styles.channel}
                  resizeMode="contain"
                />
              </AppPressable>
            ))}
          </View>
        </>
      ) : null}
    </ReferralCard>
  );
}

/**
 * Picked once, when the module loads. It may stand below CopyLine because the component reads it
 * only when it renders.
 */
const copyIcon = AppTheme.DARKCOLOR
  ? require('@/images/share/common_btn_copy_dark.webp')
  : require('@/images/share/common_btn_copy.webp');

/**
 * The style spread comes after channels in the array, so its gap of 0 replaces the 10. Six icons
 * of 40 take 240, and five gaps of 10 would bring that to 290; without them the six still fit on
 * one line in anything from 240 up, and space-between shares out what is left.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 6, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  method: { marginTop: 14 },
  frame: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: AppTheme.LINE_COLOR,
  },
  copied: { flex: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  copyIcon: { width: 20, height: 20 },
  qrCode: { marginTop: 4, marginBottom: 14 },
  buttons: { flexDirection: 'row', gap: 12, marginBottom: 4 },
  button: {
    flex: 1,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 6,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonIcon: { width: 16, height: 16 },
  buttonText: { flexShrink: 1, fontSize: 14, textAlign: 'center', color: BUTTON_INK },
  channels: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 2 },
  spread: { justifyContent: 'space-between', gap: 0 },
  channel: { width: 40, height: 40 },
});
