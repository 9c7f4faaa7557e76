/*
 * Shows the adverts as pages of a carousel in one dialog. The tick and the greatest card height
 * are shared by all pages. Following an advert or closing the dialog leaves a `showPop` mark in
 * the cache, which decides whether the adverts return when the member comes back to the lobby.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdvertItem } from '@/api/types';
import { AppModal } from '@/common/components/modal/AppModal';
import { Carousel } from '@/common/components/pager/Carousel';
import { followLink } from '@/common/tools/followLink';
import { notToday } from '@/common/tools/notToday';
import { CacheTool } from '@/core/cache/CacheTool';
import { UIMacro } from '@/core/screenMetrics';
import { currentStore } from '@/store/currentStore';
import { AdvertCard } from './AdvertCard';

interface Props {
  list: readonly AdvertItem[];
  onClose: () => void;
}

/** The site's adverts, one beside the other. */
export default function HomePageModal({ list, onClose }: Props) {
  // May start unticked, as `AdvertPopup` doesn't open the dialog while today's choice stands.
  const [isHushed, setHushed] = useState(false);
  /** Of the cards: the others stand in the middle of their page. */
  const [tallest, setTallest] = useState(0);
  // Ticking stores the choice at once but leaves the dialog open; unticking takes it back.
  const hush = () => {
    setHushed(!isHushed);
    void notToday.choose('AdShowOneTimes', !isHushed);
  };
  const follow = (advert: AdvertItem) => {
    const { isLogin } = currentStore().getState().user;
    void followLink(advert);
    // Whoever comes back from there finds the adverts again.
    void CacheTool.set('showPop', '1');
    const { link_target: kind } = advert;
    // An activity closes the dialog for everyone, a deposit only for a signed-in member. After any
    // other link it stays open.
    if (kind === 'activity' || (kind === 'deposit' && isLogin)) onClose();
  };
  // With cards of 400 and 520, both pages become 520 high and the lower card gets 60 above and
  // below. The inner view is the one measured, so the minimum height of the page doesn't feed back
  // into the measurement.
  const draw = (index: number) => {
    const advert = list[index];
    if (!advert) return null;
    return (
      <View style={[styles.page, { minHeight: tallest }]}>
        <View
          onLayout={({ nativeEvent: { layout } }) => setTallest((height) => Math.max(height, layout.height))}
        >
          <AdvertCard advert={advert} onPress={() => follow(advert)} isHushed={isHushed} onHush={hush} />
        </View>
      </View>
    );
  };
  return (
    <AppModal
      label={list[0]?.name}
      closeIcon
      onClose={() => {
        void CacheTool.set('showPop', '0');
        onClose();
      }}
      innerStyle={styles.box}
    >
      <Carousel
        width={WIDTH}
        count={list.length}
        renderItem={draw}
        dot={styles.dot}
        activeDot={styles.activeDot}
        dotsStyle={styles.dots}
      />
    </AppModal>
  );
}

/** Whole, or the next advert would peep in at the edge. */
const WIDTH = Math.round(320 * UIMacro.WIDTH_PERCENT);

const styles = StyleSheet.create({
  box: { width: WIDTH, backgroundColor: 'transparent' },
  page: { justifyContent: 'center' },
  dots: { bottom: -14, gap: 11 },
  dot: { width: 8, height: 8, backgroundColor: 'rgba(255,255,255,0.35)' },
  activeDot: { backgroundColor: '#fff' },
});
