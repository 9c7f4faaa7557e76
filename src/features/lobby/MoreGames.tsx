/*
 * Keeps a sheet at the foot of the page, of which only the button shows until it is pressed.
 * Opening starts the slide and the request for the games together, and a loading view fills the
 * panel until the answer is there. `isOpen` drives the movement, while the games have a state of
 * their own, so that they can outlast the closing. Answers that come after a newer press are
 * dropped, and a failed one shuts the sheet again.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Pressable, StyleSheet, View } from 'react-native';
import type { TagCategory } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import type { History } from '@/core/navigation/convertHistory';
import { AppToast } from '@/core/overlay/AppToast';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';
import { BobbingArrow } from './BobbingArrow';
import { HomeLoadingView } from './HomeLoadingView';
import type { HomePageStore } from './homeData';
import { MoreGamesPanel, PANEL_HEIGHT } from './MoreGamesPanel';

export const BUTTON_HEIGHT = 44.5;

interface Props {
  history: History;
  getGames: HomePageStore['getTagCategoryGames'];
}

/** The button at the foot of the electronic games, and the panel of more games that it pulls up. */
export function MoreGames({ history, getGames }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Undefined means not loaded, an empty list means that there are none. Only the first shows the
  // loading view.
  const [games, setGames] = useState<readonly TagCategory[]>();
  // Made once and kept for the component's life. It starts at the panel's full height, which
  // pushes the panel below the edge and leaves the button above it.
  const [way] = useState(() => new Animated.Value(PANEL_HEIGHT));
  // React calls `latestWins` once for the first value. Each call of `question` then opens a new
  // turn and returns a check of whether that turn is still the last.
  const [question] = useState(latestWins);

  useEffect(() => {
    const timing = { duration: 500, easing: Easing.out(Easing.cubic), useNativeDriver };
    const movement = Animated.timing(way, { toValue: isOpen ? 0 : PANEL_HEIGHT, ...timing });
    // The games go only when the sheet is fully down, or the panel would turn blank while still in
    // sight. If it is opened again halfway, the cleanup stops this movement, `finished` is false
    // and the games stay.
    movement.start(({ finished }) => {
      if (finished && !isOpen) setGames(undefined);
    });
    return () => movement.stop();
  }, [isOpen, way]);
  // Whoever comes back from a game finds the lobby, not the panel over it.
  useEffect(() => history.addListener('blur', () => setOpen(false)), [history]);

  const open = async () => {
    setOpen(true);
    // The turn is taken before the request, so that a press on close during the wait makes this
    // answer stale.
    const isLatest = question();
    // The watch has to begin before the request too, or a failure told during it would go
    // unnoticed.
    const isFailureTold = failures.watch();
    const answer = await getGames();
    if (!isLatest()) return;
    if (answer?.code === '0') {
      // A good answer without data becomes an empty list; undefined would leave the loading view
      // up.
      setGames(answer.data ?? []);
      return;
    }
    // An answer with another code is always told. Where no answer came, the toast appears only if
    // nobody has told of the failure yet, so the member doesn't hear of it twice.
    setOpen(false);
    if (answer || !isFailureTold()) {
      AppToast.error(answer?.message || t('view.local.common.operatedFail'), 1.5);
    }
  };
  const close = () => {
    // The check it returns isn't needed: the call alone outdates a request that is still under
    // way.
    question();
    setOpen(false);
  };
  return (
    <>
      {isOpen ? (
        <Pressable style={styles.veil} onPress={close} aria-label={t('view.local.lineDetection.close')} />
      ) : null}
      <Animated.View style={[styles.sheet, { transform: [{ translateY: way }] }]}>
        <AppPressable
          style={styles.button}
          onPress={isOpen ? close : () => void open()}
          aria-label={t('view.local.home.readMore')}
          aria-expanded={isOpen}
        >
          <Image
            source={
              isOpen ? require('@/images/footer_btn_close.webp') : require('@/images/footer_btn_open.webp')
            }
            style={styles.picture}
          />
          {isOpen ? null : <BobbingArrow />}
        </AppPressable>
        <View style={styles.panel}>
          {games ? <MoreGamesPanel categoryGameList={games} /> : isOpen ? <HomeLoadingView /> : null}
        </View>
      </Animated.View>
    </>
  );
}

/**
 * 'box-none' lets touches beside the button through to the lobby, since the sheet is as wide as
 * the page but the button isn't.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: { width: 79.5, height: BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  panel: {
    width: '100%',
    height: PANEL_HEIGHT,
    borderTopWidth: 0.5,
    borderTopColor: AppTheme.COLOR_8,
    ...gradientFill(AppTheme.MAIN_BG_COLORS, 180),
  },
});
