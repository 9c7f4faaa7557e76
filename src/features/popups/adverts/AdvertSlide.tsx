/*
 * Shows the inside of an advert, either as a pressable picture in a scroll view or as HTML. Once
 * the picture has loaded and been scaled, its height goes up through `onHeight` so that the card
 * can fit itself to it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AdvertItem } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { figureIn } from '@/core/decimals';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { AdvertImage } from './AdvertImage';

interface Props {
  advert: AdvertItem;
  onPress: () => void;
  /** How high a picture is. */
  onHeight: (height: number) => void;
}

/**
 * Computed and rounded just as the page width in `HomePageModal`, so a picture fills its page
 * exactly.
 */
const WIDTH = Math.round(320 * UIMacro.WIDTH_PERCENT);
const { backgroundColor = '#FFFFFF' } = AppTheme.PRAMOTION_STATE_OWN_STYLE ?? {};
const look = {
  all: 'background: #fff;',
  body: `min-height: 225px; max-height: 380px; background-color: ${String(backgroundColor)};`,
};

/**
 * Everything other than 1, a missing type included, is treated as text.
 */
export const isPicture = ({ content_type }: AdvertItem) => figureIn(content_type) === 1;
/**
 * Without one of these targets or a link the picture can't be pressed.
 */
const leadsOn = ({ link_target, link }: AdvertItem) =>
  link_target === 'activity' || link_target === 'deposit' || Boolean(link);

/** What an advert shows: a picture that leads somewhere, or a text. */
export function AdvertSlide({ advert, onPress, onHeight }: Props) {
  // A text uses neither `onPress` nor `onHeight`: it can't be followed as a whole, and its card
  // keeps the height it started with.
  const { cover, content, openTransparent, name } = advert;
  if (!isPicture(advert)) {
    return (
      <View style={styles.text}>
        <HtmlView staticHtml={siteHtml(content || '', look)} isFull />
      </View>
    );
  }
  return (
    <ScrollView style={!openTransparent && styles.white} nestedScrollEnabled>
      <AppPressable onPress={onPress} disabled={!leadsOn(advert)} role="link" aria-label={name}>
        <AdvertImage
          uri={cover || ''}
          maxWidth={WIDTH}
          maxHeight={568 * UIMacro.HEIGHT_PERCENT}
          afterScale={({ height }) => onHeight(height)}
        />
      </AppPressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: '#fff' },
  text: { flex: 1, backgroundColor: '#fff' },
});
