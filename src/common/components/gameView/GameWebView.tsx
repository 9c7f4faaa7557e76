import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StatusBar } from '@/platform/statusBar';
import { GameView } from '@/platform/webView/GameView';
import type { PageHandle } from '@/platform/webView/types';
import { LowerInset } from '../LowerInset';

const CLOSING = 1000;

/** What a host can ask of the view. */
export interface GameWebViewHandle {
  webViewReloadCallBack: () => void;
}

interface Props {
  gameURL: string;
  /** The page has the whole screen, and the host wants to hear how it loads. */
  isGame?: boolean;
  onLoadStart?: () => void;
  /** With two decimals, "0.00" to "1.00". */
  onLoadProgress?: (progress: string) => void;
  onLoadingClose?: () => void;
  onRef?: (view: GameWebViewHandle) => void;
}

/** A full address in the phone's view for games. */
export function GameWebView({
  gameURL,
  isGame = false,
  onLoadStart,
  onLoadProgress,
  onLoadingClose,
  onRef,
}: Props) {
  const view = useRef<PageHandle>(null);
  const insets = useContext(SafeAreaInsetsContext);
  const shown = useEffectEvent(() => {
    if (isGame) onLoadStart?.();
    onRef?.({ webViewReloadCallBack: () => view.current?.reload() });
  });
  useEffect(() => shown(), []);

  const onProgress = (progress: number) => {
    if (!isGame) return;
    onLoadProgress?.(progress.toFixed(2));
    // Not 0.999, though it is told as "1.00": the last bytes may take their time.
    if (progress === 1) setTimeout(() => onLoadingClose?.(), CLOSING);
  };
  // Pages other than games stand below a header, which has made room for the notch.
  const { top, right, bottom, left } = (isGame && insets) || {};
  return (
    <View style={{ flex: 1, paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }}>
      <StatusBar hidden />
      <GameView ref={view} url={gameURL} onProgress={onProgress} />
      {isGame ? null : <LowerInset />}
    </View>
  );
}
