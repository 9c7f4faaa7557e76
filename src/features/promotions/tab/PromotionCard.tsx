/*
 * Draws one promotion as a pressable card: picture, mark for new ones, name, and a state badge
 * where the theme shows it. Looks come from three layers, the card's own styles, the theme's shape
 * and the theme's PROMOTION_STYLE, and in each style list the later entry wins. The colours of the
 * texts are worked out once at module load against the fill they lie on. The card keeps no state,
 * and memo spares it a redraw while its props stay the same.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { themeStyles } from '@/core/themeStyles';
import type { MarkedActivity } from '@/store/slices/promotion';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn, readable } from '@/theme/engine/contrast';
import { operatorHas } from '@/theme/operatorTraits';
import { stateBadge } from '../kinds';
import { PromotionPicture } from '../PromotionPicture';

const { PromotionStyle: shape, newBubbleStyle } = themeStyles;
const own = AppTheme.PROMOTION_STYLE;
const LIKELY = 280 / 750;
/**
 * Plain cards leave out the link to the details and instead keep the name clear of the state
 * badge.
 */
const isPlain = operatorHas('plainPromotions');

interface Props {
  /**
   * memo compares by reference, so a changed promotion must come as a new object for the card to
   * redraw.
   */
  promotion: MarkedActivity;
  /** Names may take more than one line: Chinese ones are short. */
  isWrapped: boolean;
  /**
   * Gets the promotion itself, so a list can give all its cards one function; a closure made for
   * each card would defeat memo.
   */
  onPress: (promotion: MarkedActivity) => void;
}

/** One promotion in the list. */
export const PromotionCard = memo(function PromotionCard({ promotion, isWrapped, onPress }: Props) {
  // Without a text no badge is drawn. Without a fill its text keeps the colour of the styles, as
  // there is nothing to measure contrast against.
  const { text, fill } = stateBadge(promotion);
  // Order matters in these lists: styles.picture comes last to overrule the theme's size, while
  // nameInk and moreInk follow the theme's text styles to replace their colours with readable
  // ones.
  return (
    <AppPressable
      style={[styles.card, shape.itemWrapper, own?.itemWrapper]}
      onPress={() => onPress(promotion)}
    >
      <View style={[shape.itemContainer, own?.itemContainer]}>
        <View>
          <PromotionPicture
            promotion={promotion}
            likely={LIKELY}
            style={[shape.imgStyle, own?.imgStyle, styles.picture]}
          />
          {promotion.isNew ? (
            <Image
              source={require('@/images/inbox/icon_new.webp')}
              style={[styles.new, newBubbleStyle.promotionListStyle]}
            />
          ) : null}
        </View>
        <View style={[styles.foot, footShape]}>
          <Text
            style={[styles.name, shape.leftTxt, styles.nameInk, isPlain && text ? styles.besideState : null]}
            numberOfLines={isWrapped ? undefined : 1}
          >
            {promotion.name}
          </Text>
          {isPlain ? null : (
            <Text style={[styles.more, shape.rightTxt, styles.moreInk]} numberOfLines={1}>
              {t('view.local.promotion.promotions.PromotionItem.checkDetails')}
            </Text>
          )}
          {AppTheme.PROMOTIONISSHOWSTATE && text ? (
            <View style={[styles.state, shape.stateWrapper, { backgroundColor: fill }]}>
              <Text
                style={[styles.stateText, shape.stateTxt, fill ? { color: inkOn(fill, '#ffffff') } : null]}
              >
                {text}
              </Text>
            </View>
          ) : null}
        </View>
      </View>
    </AppPressable>
  );
});

const FILL = AppTheme.PROMOTION_LIST_CARD_COLOR ?? AppTheme.SECTION_COLOR;
/**
 * The colour that the name and the link are made readable against. The theme's foot lies on top,
 * so its fill counts first, then that of the container, then the card's own.
 */
const FOOT = String(shape.itemBottomWrapper?.backgroundColor ?? own?.itemContainer?.backgroundColor ?? FILL);

/** Themes name a height, which a long name in a large font must be able to exceed. */
const { height: minHeight, ...footer } = StyleSheet.flatten(shape.itemBottomWrapper) ?? {};
/**
 * A theme height of 40 becomes minHeight 40 with no height left, so a name of two lines can
 * stretch the foot. What stands before the spread is a default that the theme may change; what
 * stands after it is fixed. Without a theme foot this is undefined and styles.foot holds alone.
 */
const footShape: ViewStyle | undefined = shape.itemBottomWrapper && {
  alignItems: 'flex-start',
  gap: 0,
  ...footer,
  minHeight,
  // The lowest would leave a name no air between the picture and the card's edge.
  paddingVertical: 5,
};

/**
 * The badge lies over the foot's lower right corner and takes no room there, so besideState sets
 * aside the theme's badge width, or 0 if none is named. A hidden title is drawn transparent rather
 * than left out, so the foot keeps its height.
 */
const styles = StyleSheet.create({
  card: {
    // Where the theme gives the list a margin, the cards need none.
    ...(shape.main?.padding ? {} : { marginHorizontal: 10, marginTop: 10 }),
    borderRadius: 8,
    overflow: 'hidden',
    borderBottomWidth: 4,
    borderBottomColor: AppTheme.PROMOTION_LIST_BORDER_COLOR,
    backgroundColor: FILL,
  },
  // Themes name the width of a phone; the card has its own.
  picture: { width: '100%', height: undefined },
  new: { position: 'absolute', top: 0, right: 0, width: 30, height: 30 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21 },
  nameInk: {
    color: AppTheme.PROMOTION_HIDDEN_TITLE
      ? 'transparent'
      : readable(String(shape.leftTxt?.color ?? AppTheme.MAIN_TXT_COLOR), FOOT),
  },
  besideState: { marginRight: Number(shape.stateWrapper?.width ?? 0) },
  more: { flexShrink: 0, fontSize: 12 },
  moreInk: { color: readable(String(shape.rightTxt?.color ?? AppTheme.ASSIST_FONT_COLOR), FOOT) },
  state: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minWidth: 64,
    height: 29,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  stateText: { fontSize: 12, color: '#fff' },
});
