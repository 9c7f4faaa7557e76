import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';
import { dragStyle } from '@/platform/drag';
import { AppTheme } from '@/theme/AppTheme';
import { GameMenuPanel, type PanelProps } from './GameMenuPanel';
import { BAR, type Size, useBarDrag } from './useBarDrag';

interface Props extends Omit<PanelProps, 'onClose' | 'isPortrait'> {
  /** Of the screen, as it is held now. */
  size: Size;
  isLogin: boolean;
}

/** The small bar over a running game: the member drags it aside, opens the game's menu with it, or leaves. */
export function GameFloatMenu({ size, isLogin, ...panel }: Props) {
  const [isShowBar, setShowBar] = useState(false);
  const { place, isDragged, handlers, unlessMoved } = useBarDrag(size);
  return (
    <>
      {/* The page of the game would take the pointer over as soon as it leaves the bar. */}
      {isDragged ? <View style={StyleSheet.absoluteFill} /> : null}
      <View style={[styles.bar, place, dragStyle]} {...handlers}>
        <AppPressable
          style={styles.half}
          onPress={unlessMoved(() => (isLogin ? setShowBar(true) : openLogin()))}
          aria-label={panel.name}
        >
          <Image source={require('@/images/entergame/game_menu.webp')} style={styles.menu} />
        </AppPressable>
        <AppPressable
          style={styles.half}
          onPress={unlessMoved(panel.onQuit)}
          aria-label={t('view.local.enterGame.menuView.quit')}
        >
          <Image source={require('@/images/entergame/game_close.webp')} style={styles.close} />
        </AppPressable>
      </View>
      {isShowBar ? (
        <GameMenuPanel {...panel} isPortrait={size.height >= size.width} onClose={() => setShowBar(false)} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    ...BAR,
    flexDirection: 'row',
    borderRadius: BAR.height / 2,
    backgroundColor: AppTheme.LOADING_MENU_GAME ?? 'rgba(255, 255, 255, 0.8)',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.25)',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  menu: { width: 38, height: 23 },
  close: { width: 12, height: 12 },
});
