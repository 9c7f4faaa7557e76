/*
 * Asks for the current pattern, either to let the member back in or, with `type` 'clearGesture',
 * to take the lock off. A finished drawing goes from `GesturePad` to `judge`, which has
 * `credentials` try it; the answer makes the pad clear itself or warn. Success is told through
 * `appEvents` before the page is left.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, Text } from 'react-native';
import { useToast } from '@/common/components/overlay/OverlayLevel';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { convertHistory, type History } from '@/core/navigation/convertHistory';
import type { LockRoutes } from '@/core/navigation/routes';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { FramedButton } from './FramedButton';
import { GesturePad } from './GesturePad';
import { LockPanel, LockRoute } from './LockFrame';

/** As a route it is the lock itself; the settings page draws it as a panel that takes the lock off. */
interface Props extends Partial<NativeStackScreenProps<LockRoutes, 'confirmGesture'>> {
  type?: 'clearGesture';
  title?: string;
  onClose?: () => void;
  history?: Pick<History, 'push' | 'goBack'>;
}

export default function ConfirmGesturePage({ type, title, onClose, history, ...screen }: Props) {
  const isClearing = type === 'clearGesture';
  // `GestureLock` hands in a history whose `goBack` is its `onUnlock`, so the `goBack` in `judge`
  // opens the lock there and pops no route.
  const moves = history ?? convertHistory(screen);
  const toast = useToast();

  const judge = async (pattern: string) => {
    const { isRight, triesLeft } = await credentials.tryPattern(pattern);
    if (!isRight) {
      toast.info(
        triesLeft
          ? t('view.local.gesture.restGestureTimes')(triesLeft)
          : t('view.local.gesture.toastLaterTry'),
        2,
      );
      return false;
    }
    // Awaited first, so that the lock is gone by the time 'gesture' is heard and the panel closes.
    if (isClearing) await credentials.removeLock();
    appEvents.emit('gesture');
    if (isClearing) onClose?.();
    else moves.goBack();
    return true;
  };

  // Closing the panel without the right pattern leaves the lock on, hence `true`. The route gets
  // no close handler, or the lock could be dismissed undrawn.
  const keepLock = () => {
    appEvents.emit('gestureStatus', true);
    onClose?.();
  };
  const Frame = isClearing ? LockPanel : LockRoute;
  return (
    <Frame title={title ?? screen.route?.params?.title ?? ''} onClose={isClearing ? keepLock : undefined}>
      <Text style={styles.message}>{t('view.local.gesture.drawGesture')}</Text>
      <GesturePad onFinish={judge} label={t('view.local.gesture.drawGesture')} />
      <FramedButton
        text={t('view.local.gesture.forgetGesture')}
        onPress={() => {
          // As the lock's own page there is no `onClose`, and this just pushes; the settings panel
          // closes as well.
          moves.push('forgetGesture');
          onClose?.();
        }}
      />
    </Frame>
  );
}

const { HEIGHT_PERCENT } = UIMacro;

const styles = StyleSheet.create({
  message: {
    height: 45 * HEIGHT_PERCENT,
    marginBottom: 30 * HEIGHT_PERCENT,
    textAlign: 'center',
    textAlignVertical: 'center',
    lineHeight: 45 * HEIGHT_PERCENT,
    fontSize: 15,
    color: AppTheme.MAIN_TXT_COLOR,
  },
});
