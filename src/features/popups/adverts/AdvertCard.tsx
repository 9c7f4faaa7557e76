/*
 * Frames one advert: title above, `AdvertSlide` in the middle, tick box below. The slide reports
 * the height of its picture, and the card sizes the middle part by it. Whether adverts are hushed
 * is the parent's state, so the box reads the same on every card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdvertItem } from '@/api/types';
import { ModalHeader } from '@/common/components/modal/ModalHeader';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { NotTodayBox } from '../NotTodayBox';
import { lowerCorners } from '../popupLook';
import { AdvertSlide, isPicture } from './AdvertSlide';

interface Props {
  advert: AdvertItem;
  onPress: () => void;
  isHushed: boolean;
  onHush: () => void;
}

/** One advert with its title and the box that hides them all for today. Some stand on nothing but their picture. */
export function AdvertCard({ advert, onPress, isHushed, onHush }: Props) {
  // A text keeps this starting height, as `AdvertSlide` reports one only for pictures.
  const [height, setHeight] = useState(TEXT_HEIGHT);
  const { name = '', openTransparent } = advert;
  // Both conditions count: a transparent advert that is a text still gets its title.
  const hasTitle = !(openTransparent && isPicture(advert));
  return (
    <View style={styles.card}>
      {hasTitle ? <ModalHeader title={name} /> : null}
      <View style={{ height }}>
        <AdvertSlide
          advert={advert}
          onPress={onPress}
          onHeight={(measured) => setHeight(Math.min(measured, ROOM))}
        />
      </View>
      <View style={[styles.foot, !openTransparent && styles.white]}>
        <NotTodayBox
          text={t('view.local.home.loginPage.noMoreReminder')}
          isOn={isHushed}
          onToggle={onHush}
          style={openTransparent && styles.pill}
          textStyle={openTransparent && styles.onMask}
        />
      </View>
    </View>
  );
}

/**
 * On a screen 800 high with a `WIDTH_PERCENT` of 1, `ROOM` is 800 - 250 = 550, so a picture of 700
 * is cut to 550 and scrolls. On one 500 high the difference is 250, and the 315 of a text applies
 * instead.
 */
const { WIDTH_PERCENT, SCREEN_HEIGHT } = UIMacro;
const TEXT_HEIGHT = 315;
/** What title, box and close icon leave of the screen. A taller picture scrolls. */
const ROOM = Math.max(TEXT_HEIGHT, SCREEN_HEIGHT - 250 * WIDTH_PERCENT);

const styles = StyleSheet.create({
  card: { width: '100%' },
  foot: { paddingHorizontal: 14, paddingVertical: 4, ...lowerCorners },
  white: { backgroundColor: '#fff' },
  pill: {
    alignSelf: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  onMask: { color: '#fff' },
});
