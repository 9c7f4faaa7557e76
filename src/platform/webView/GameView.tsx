import { type ComponentRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import {
  codegenNativeCommands,
  type HostComponent,
  NativeModules,
  type NativeSyntheticEvent,
  Platform,
  requireNativeComponent,
  UIManager,
  type ViewProps,
} from 'react-native';
import { freeOrientation } from '../orientation';
import { PageView } from '.';
import { KeyboardRoom } from './KeyboardRoom';
import type { GameViewProps } from './types';

interface ShellViewProps extends ViewProps {
  url: string;
  onChange: (event: NativeSyntheticEvent<{ progress: number }>) => void;
}
type ShellViewType = HostComponent<ShellViewProps>;

const NAME = 'RNWKGameView';

const ShellView = UIManager.hasViewManagerConfig(NAME)
  ? (requireNativeComponent<ShellViewProps>(NAME) as ShellViewType)
  : undefined;

const { sendUiMessage } = codegenNativeCommands<{
  sendUiMessage: (view: ComponentRef<ShellViewType>, text: string) => void;
}>({ supportedCommands: ['sendUiMessage'] });

interface ShellManager {
  reload(): void;
  releaseMemory(): void;
}

/** The game view of the operator's own shell. iOS takes its orders through a module, Android through the view. */
function ShellGameView({ ref, url, onProgress, Shell }: GameViewProps & { Shell: ShellViewType }) {
  const view = useRef<ComponentRef<ShellViewType>>(null);
  useImperativeHandle(
    ref,
    () => ({
      reload() {
        if (Platform.OS === 'ios') (NativeModules.RNWKGameViewManager as ShellManager).reload();
        else if (view.current) sendUiMessage(view.current, 'reload');
      },
    }),
    [],
  );
  // A layout effect ends while the view is still there.
  useLayoutEffect(() => {
    const { current } = view;
    return () => {
      if (Platform.OS === 'ios') (NativeModules.RNWKGameViewManager as ShellManager).releaseMemory();
      // The shell knows the order by this spelling.
      else if (current) sendUiMessage(current, 'realese');
    };
  }, []);
  return (
    <Shell
      ref={view}
      url={url}
      style={{ flex: 1 }}
      onChange={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    />
  );
}

/** Games build frames of their own out of blobs and texts. */
const ORIGINS = ['http://*', 'https://*', 'about:*', 'blob:*', 'data:*'];

/** Shows a game, or any page that wants the whole screen, and lets the phone turn. */
export function GameView(props: GameViewProps) {
  useLayoutEffect(freeOrientation, []);
  if (ShellView)
    return (
      <KeyboardRoom>
        <ShellGameView {...props} Shell={ShellView} />
      </KeyboardRoom>
    );
  return (
    <PageView
      ref={props.ref}
      uri={props.url}
      originWhitelist={ORIGINS}
      onProgress={props.onProgress}
      asBrowser
    />
  );
}
