/*
 * Shows a picture with either the member's name and badges or the links to sign in and register.
 * isLogin alone decides between the two, for the picture and for the part beside it. The parts
 * read the user from the controller themselves, so nothing is passed down. Upgrading, signing in
 * and registering go through handleItemClick, while copying the name does not.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog, openRegister } from '@/core/navigation/entrance';
import { openUpgrade } from '@/features/popups/guest/openUpgrade';
import { onCopy } from '@/features/wallet/payment/onCopy';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { BRAND_INK } from '@/theme/ink';
import { useMineController } from '../MineContext';
import { handleItemClick } from '../MineMenuItem';

/** Who is signed in, or the way in. */
export function MineUserCard() {
  const { isLogin } = useMineController().user;
  const picture = isLogin ? MEMBER : VISITOR;
  return (
    <View style={styles.card}>
      <Image source={picture} style={styles.picture} />
      {isLogin ? <MemberFacts /> : <WaysIn />}
    </View>
  );
}

/**
 * Both pictures are tinted with BRAND_INK by the style, so their own colours do not show.
 */
const MEMBER = require('@/images/mine/my_icon_user.webp');
const VISITOR = require('@/images/mine/loading_icon_user.webp');

/**
 * Rendered only for a signed-in user. The first row holds the name and its copy button, the second
 * the badges, and that row stays in place even when it has none.
 */
function MemberFacts() {
  const { user, redux } = useMineController();
  // The badge for vipGrad needs both showVip in the configuration and a value that is not empty.
  // The upgrade button depends on guestPlayer alone, so the two can stand side by side.
  const { username, vipGrad, guestPlayer } = user;
  // The name may shrink and is cut to one line, which keeps the copy button in view. That button
  // is 14 wide, and a hitSlop of 15 on each side makes it 44.
  return (
    <View style={styles.facts}>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {username}
        </Text>
        <AppPressable
          onPress={() => void onCopy(username)}
          hitSlop={15}
          aria-label={t('view.local.deposit.deposit.depositDetail.copyText')}
        >
          <Image source={require('@/images/mine/common_btn_copy.webp')} style={styles.copy} />
        </AppPressable>
      </View>
      <View style={styles.row}>
        {redux.config.showVip && vipGrad ? (
          <Text style={[styles.badge, styles.vip]} numberOfLines={1}>
            {vipGrad}
          </Text>
        ) : null}
        {guestPlayer ? (
          <AppPressable
            style={[styles.badge, styles.upgrade]}
            onPress={() => handleItemClick({ needLogin: true, onClick: openUpgrade })}
            hitSlop={11}
          >
            <Image source={require('@/images/mine/my_icon_upgrade.webp')} style={styles.arrow} />
            <Text style={styles.upgradeText} numberOfLines={1}>
              {t('view.local.minePage.upgradeAccount')}
            </Text>
          </AppPressable>
        ) : null}
      </View>
    </View>
  );
}

function WaysIn() {
  // The order here is the order on the screen. The text also serves as the key, so the two must
  // differ in every language.
  const ways = [
    { text: t('view.local.minePage.login'), onClick: openLoginDialog },
    { text: t('view.local.minePage.register'), onClick: () => openRegister() },
  ];
  // index is 0 for the first way, so the slash is put only before the second. Lines of 24 with a
  // hitSlop of 11 above and below give 46 to press on; the sides have none, as the neighbour is
  // close.
  return (
    <View style={styles.row}>
      {ways.map(({ text, onClick }, index) => (
        <View key={text} style={styles.row}>
          {index ? <Text style={styles.name}>/</Text> : null}
          <AppPressable
            onPress={() => handleItemClick({ needLogin: false, onClick })}
            hitSlop={{ top: 11, bottom: 11 }}
          >
            <Text style={styles.name}>{text}</Text>
          </AppPressable>
        </View>
      ))}
    </View>
  );
}

/**
 * Read once, when the module loads, as are the styles made from them.
 */
const { COLOR_T, COLOR_U } = AppTheme;
/**
 * The ink for what stands on a badge, worked out from COLOR_T and the badge's background COLOR_U.
 * Whoever changes that background has to change the second argument with it, or the ink is fitted
 * to the wrong colour.
 */
const BADGE_INK = readable(COLOR_T, COLOR_U);

/**
 * The line height of vip equals the badge's height of 20, which centres its single line. Beyond
 * 120 the text is cut off.
 */
const styles = StyleSheet.create({
  card: { marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 56, height: 56, tintColor: BRAND_INK },
  facts: { flex: 1, gap: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: '600', color: BRAND_INK },
  copy: { width: 14, height: 14, tintColor: BRAND_INK },
  badge: { height: 20, borderRadius: 10, overflow: 'hidden', backgroundColor: COLOR_U },
  vip: {
    maxWidth: 120,
    paddingHorizontal: 10,
    fontSize: 11,
    lineHeight: 20,
    fontWeight: '600',
    color: BADGE_INK,
  },
  upgrade: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 10 },
  upgradeText: { flexShrink: 1, fontSize: 11, color: BADGE_INK },
  arrow: { width: 11, height: 11, tintColor: BADGE_INK },
});
