/*
 * Chooses the view for a game from its parameters and lays the loading cover over it. GameStage
 * owns the refresh and a round number; Round, keyed by that number, owns the view and its loading
 * state. A refresh either reloads the present view through its handle or raises the number, which
 * mounts a fresh Round with its progress back at 0.
 */
import { type Ref, useContext, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { GameWebView, type GameWebViewHandle } from '@/common/components/gameView/GameWebView';
import { HtmlView, type PageHistory } from '@/common/components/html/HtmlView';
import { t } from '@/core/i18n/i18n';
import type { EnterGameParams } from '@/core/navigation/routes';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { GameLoadingView } from './GameLoadingView';
import { useLoading } from './useLoading';

export interface StageHandle {
  refresh(): void;
}

interface Props {
  game: EnterGameParams;
  isGuest: boolean;
  /** The login page takes the game's place when its page asks for one. */
  history?: PageHistory;
}

const WEB = ['http://*', 'https://*'];
const isAddress = (link: string) => /^https?:\/\//i.test(link);

/** The game itself, covered until it can be played. */
export function GameStage({ ref, ...props }: Props & { ref: Ref<StageHandle> }) {
  const { gameHtml, gameLink } = props.game;
  const [round, setRound] = useState(0);
  const view = useRef<GameWebViewHandle>(undefined);
  // With no dependency list the handle is built anew on each render, so refresh sees the current
  // game.
  useImperativeHandle(ref, () => ({
    refresh() {
      // What signs the member in has to run again; a reload would show the page that it led to.
      if (gameHtml || !isAddress(gameLink)) setRound((last) => last + 1);
      else view.current?.webViewReloadCallBack();
    },
  }));
  return (
    <Round
      key={round}
      {...props}
      onRef={(handle) => {
        // Kept in a ref, as storing the handle in state would render the stage again for nothing
        // that shows.
        view.current = handle;
      }}
    />
  );
}

/**
 * The order of the cases matters: gameHtml wins over a link, a full address over a path, and the
 * failure text stays when both are empty.
 */
function Round({ game, isGuest, history, onRef }: Props & { onRef: (view: GameWebViewHandle) => void }) {
  const { gameHtml, gameLink, cover, apiId } = game;
  const { isShown, progress, ...calls } = useLoading();
  // The loading callbacks go to whichever view is chosen. The failure text reports no start, so no
  // cover ever hides it.
  const page = { isScroll: false, originWhitelist: WEB, history, ...calls };
  // Without a provider above, the context is null; the insets are then undefined and add no
  // padding.
  const { top, right, bottom, left } = useContext(SafeAreaInsetsContext) ?? {};
  let view = (
    <Text style={styles.failure} role="alert">
      {t('view.container.game.enterGameError')}
    </Text>
  );
  if (gameHtml) {
    const html = device.platform === 'android' ? { html: gameHtml, baseUrl: '' } : { html: gameHtml };
    view = <HtmlView isGameHtml isFull staticHtml={html} {...page} />;
  } else if (isAddress(gameLink)) {
    view = <GameWebView isGame gameURL={gameLink} onRef={onRef} {...calls} />;
  } else if (gameLink) {
    view = <HtmlView isGame htmlView={gameLink} {...page} />;
  }
  // The view for full addresses makes room for the notch by itself.
  const hasRoom = !gameHtml && isAddress(gameLink);
  const room = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  return (
    <View style={styles.stage}>
      <View style={[styles.stage, hasRoom ? undefined : room]}>{view}</View>
      {isShown ? <GameLoadingView cover={cover} apiId={apiId} progress={progress} isGuest={isGuest} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center' },
  failure: { padding: 32, fontSize: 16, textAlign: 'center', color: AppTheme.MAIN_TXT_COLOR },
});
