/*
 * Puts together the screen of one running game: the stage that shows it, the floating menu over it
 * and the status bar. The game's parameters are read once, and the stage, the favourites and the
 * visit all work from that same object. The page also joins the parts: the menu's refresh reaches
 * the stage through a ref, and its quit is the question that useGameVisit returns.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { EnterGameContainer } from '@/features/games/gameContainers';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_BAR } from '@/theme/ink';
import { GameFloatMenu } from './GameFloatMenu';
import { GameStage, type StageHandle } from './GameStage';
import { useFavourite } from './useFavourite';
import { useGameVisit } from './useGameVisit';

/** Runs one game over the whole screen, below a small menu that leads out of it. */
function EnterGamePage({ store, redux: { user } }: ScreenProps<typeof EnterGameContainer>) {
  // Held in state so that a later change of the history can't swap the game under a running view.
  // The focus effect in useGameVisit depends on this object too, and a new one would run it again.
  const [game] = useState(() => paramsOf(store.history, 'enterGame'));
  // Zero until the first layout, and the menu waits for that: its bar takes its first place from
  // the width, and 0 - 100 - 5 would pin it to the left edge.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const stage = useRef<StageHandle>(null);
  const favourite = useFavourite(game, user.isLogin, store);
  const askToQuit = useGameVisit(game);
  const isFocused = useIsFocused();
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <GameStage
        ref={stage}
        game={game}
        isGuest={!user.isLogin || Boolean(user.guestPlayer)}
        history={store.history}
      />
      {size.width ? (
        <GameFloatMenu
          {...game}
          size={size}
          isLogin={user.isLogin}
          hasCollect={favourite.hasCollect}
          onCollection={favourite.onCollection}
          onRefresh={() => stage.current?.refresh()}
          onQuit={askToQuit}
        />
      ) : null}
      {/* Behind the game's own: pages above the game have their status bar again. */}
      <StatusBar hidden={isFocused} barStyle={HEADER_BAR} />
    </View>
  );
}

export default EnterGameContainer(EnterGamePage);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR } });
