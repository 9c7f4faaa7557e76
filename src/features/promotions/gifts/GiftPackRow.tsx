/*
 * Draws one gift pack as a card: picture, name, worth with the number left, and a button to take
 * it. The row keeps no state and makes no calls; a press goes straight to onTake, and the page
 * that owns the list deals with the claim and its outcome. New numbers arrive as a new pack once
 * that list has been loaded again.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { GiftPackConfig } from '@/api/activity';
import { AppPressable } from '@/common/components/AppPressable';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { formatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';

interface Props {
  /**
   * When isHide is set, the worth and the number left both disappear, and the name and the button
   * remain. The number is formatted without decimals, so 1200 reads as 1,200.
   */
  pack: GiftPackConfig;
  /**
   * Called on every press. The button is never disabled here, so holding back a second claim is up
   * to the caller.
   */
  onTake: () => void;
}

/** One gift pack. Whether any are left for the member, the server says when one is taken. */
export function GiftPackRow({ pack: { name, money, surplusNum, isHide }, onTake }: Props) {
  // Used as the button's text and, with the pack's name behind it, as its label, for instance 领取
  // Box. Without the name, a screen reader would announce the same words for every row.
  const take = t('view.local.promotion.giftPackExchange.receive');
  return (
    <ShadowBoxView style={styles.card}>
      <Image source={require('@/images/discount/discount_icon_exchange.webp')} style={styles.picture} />
      <View style={styles.facts}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        {isHide ? null : (
          <View style={styles.worth}>
            <Image source={require('@/images/promotion/my_signin_icon_mrrw.webp')} style={styles.coin} />
            <Text style={styles.money}>{formatMoney(money)}</Text>
            <Text style={styles.left}>
              {t('view.local.promotion.giftPackExchange.remainingAmount')(String(formatNum(surplusNum, 0)))}
            </Text>
          </View>
        )}
      </View>
      <AppPressable
        style={styles.button}
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={onTake}
        aria-label={`${take} ${name}`}
      >
        <Text style={styles.buttonText} numberOfLines={1} adjustsFontSizeToFit>
          {take}
        </Text>
      </AppPressable>
    </ShadowBoxView>
  );
}

/**
 * The button is 30 high, and its hitSlop adds 8 above and 8 below, which makes 46 to press. The
 * facts take the width that the picture and the button leave, and the worth line wraps when it
 * gets too narrow.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.1,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
  },
  picture: { width: 50, height: 50 },
  facts: { flex: 1, gap: 6 },
  name: { fontSize: 15, fontWeight: '500', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  worth: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, rowGap: 2 },
  coin: { width: 16, height: 16 },
  money: { fontSize: 14, fontWeight: 'bold', color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
  left: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  button: {
    minWidth: 68,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 14, color: BUTTON_INK },
});
