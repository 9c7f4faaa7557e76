/*
 * Sets the loading view and the float menu over one coloured box and the menu panel over another,
 * with no game running. Both menus get the same props, and the offer of the provider's app opens
 * on request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { GameFloatMenu } from '@/features/games/enterGame/GameFloatMenu';
import { GameLoadingView } from '@/features/games/enterGame/GameLoadingView';
import { GameMenuPanel } from '@/features/games/enterGame/GameMenuPanel';
import { offerThirdApp } from '@/features/games/jumpThirdApp/offerThirdApp';
import { Openers } from './Openers';

/**
 * The gallery pads its content by 12 on either side, hence 24: a screen 360 wide leaves 336. The
 * float menu is told the same size that the box is drawn with.
 */
const SIZE = { width: UIMacro.SCREEN_WIDTH - 24, height: 380 };
const nothing = () => undefined;
const COVER = `${globalThis.location?.origin}/fserver/files/game/2101.webp`;

/** What lies over a game: while it loads, while it runs, and in place of it the provider's own app. */
export default function EnterGameSection() {
  const [hasCollect, setHasCollect] = useState(false);
  const menu = {
    name: '潜龙出海',
    mobileAdaptation: '0',
    hasCollect,
    // The state is shared, so collecting in one menu shows in the other as well.
    onCollection: () => setHasCollect(!hasCollect),
    onRefresh: nothing,
    onQuit: nothing,
  };
  return (
    <>
      <Openers views={{ thirdApp: () => offerThirdApp({ name: '云哨体育' }, {}) }} />
      <View style={styles.screen}>
        <GameLoadingView cover={COVER} progress={0.6} isGuest />
        <GameFloatMenu {...menu} size={SIZE} isLogin />
      </View>
      <View style={styles.screen}>
        <GameMenuPanel {...menu} isPortrait onClose={nothing} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { ...SIZE, marginBottom: 12, overflow: 'hidden', backgroundColor: '#7a4a1c' },
});
