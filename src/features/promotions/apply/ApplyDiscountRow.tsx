/*
 * Draws one claimable promotion as a card with two separate press areas: the picture and texts
 * open it, the button claims it. They stand side by side and not one inside the other, so a claim
 * does not open the promotion too. Icon and description come from the promotion's kind, the name
 * from the promotion itself.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ActivityMessage } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { onPage } from '@/theme/ink';
import { kindOf } from '../kinds';

interface Props {
  promotion: ActivityMessage;
  onPress: (promotion: ActivityMessage) => void;
  onClaim: (promotion: ActivityMessage) => void;
}

/** A promotion that the member can claim now. */
export function ApplyDiscountRow({ promotion, onPress, onClaim }: Props) {
  const { icon, about } = kindOf(promotion.code);
  // The description is made at render time by a function of the kind; an empty result leaves the
  // line out.
  const text = about();
  // Every row's button reads the same, so its aria-label adds the promotion's name to tell them
  // apart. The button is 33 high, and 6 more above and below make 45 that can be pressed.
  const claimText = t('view.local.promotion.promotions.receiveBtn');
  return (
    <View style={styles.card}>
      <AppPressable style={styles.offer} onPress={() => onPress(promotion)}>
        <Image source={icon} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.name}>{promotion.name}</Text>
          {text ? <Text style={styles.about}>{text}</Text> : null}
        </View>
      </AppPressable>
      <AppPressable
        style={styles.button}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => onClaim(promotion)}
        aria-label={`${claimText} ${promotion.name}`}
      >
        <Text style={styles.buttonText}>{claimText}</Text>
      </AppPressable>
    </View>
  );
}

/**
 * Only null or undefined falls back to the primary colour. The button's background and the choice
 * of its text colour both use this value; changing just one of them could make the text hard to
 * read.
 */
const FILL = AppTheme.APPLYDISCOUNTBTNBG ?? AppTheme.PRIMARY_BTN;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: '5%',
    paddingRight: 12,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.12)',
  },
  offer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  icon: { width: 72, height: 72 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 19, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  about: { fontSize: 12, lineHeight: 17, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  button: {
    minWidth: 58,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: FILL,
  },
  buttonText: { fontSize: 13, color: inkOn(FILL, AppTheme.BUTTON_PRIMARY_FONT_COLOR) },
});
