/*
 * Has a new pattern drawn twice and stores it once both drawings agree. `take` judges what
 * `GesturePad` hands over, with `first` as its memory between the two, then tells the rest of the
 * app through `appEvents` and leaves after a pause. `giveUp` leaves at once without storing
 * anything.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useToast } from '@/common/components/overlay/OverlayLevel';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import type { MainRoutes } from '@/core/navigation/routes';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { GesturePad } from './GesturePad';
import { LockPanel, LockRoute } from './LockFrame';

/** A route after a forgotten pattern; a panel, with `onClose`, where the settings page switches the lock on. */
interface Props extends Partial<NativeStackScreenProps<MainRoutes, 'settingGesture'>> {
  onClose?: () => void;
}

const LEAST_POINTS = 4;
const READ_TIME = 900;

/** Takes a new pattern, drawn twice. */
export default function GesturePage({ onClose, navigation }: Props) {
  const toast = useToast();
  // Empty until a first drawing is accepted; it also decides which message is shown.
  const [first, setFirst] = useState('');
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  // The way here led over the page that asked for the password.
  const leave = onClose ?? (() => navigation?.pop(2));

  const take = async (pattern: string) => {
    // The pattern is stored and the page about to close; another drawing must not start the
    // comparison again.
    if (leaving.current) return true;
    // Too short a drawing leaves `first` alone: after '3698', a stray '147' is refused and '3698'
    // still completes the pair.
    if (pattern.length < LEAST_POINTS) {
      toast.info(t('view.local.gesture.toastPointsRequired'), 2);
      return false;
    }
    if (!first) {
      setFirst(pattern);
      return true;
    }
    // Both drawings are dropped, so the differing one doesn't count as a new first.
    if (pattern !== first) {
      setFirst('');
      toast.info(t('view.local.gesture.toastPasswordNoMatch'), 2);
      return false;
    }
    // Nothing was stored, so no event is sent and the member begins again.
    if (!(await credentials.setLock(pattern))) {
      setFirst('');
      toast.error(t('view.local.forgotPassword.operationFailure'));
      return false;
    }
    appEvents.emit('gesture');
    appEvents.emit('gestureStatus', true);
    toast.info(t('view.local.gesture.toastSetSuccess'), 1);
    // The wait leaves time to read the message; unmounting cancels it.
    leaving.current = setTimeout(leave, READ_TIME);
    return true;
  };

  // The panel, which was switching the lock on, reports `false`; the route reports `true`.
  const giveUp = () => {
    // Who came for a new pattern keeps the old one.
    appEvents.emit('gestureStatus', !onClose);
    leave();
  };

  const message = first ? t('view.local.gesture.confirmGesture') : t('view.local.gesture.setGesture');
  const Frame = onClose ? LockPanel : LockRoute;
  return (
    <Frame title={t('view.local.gesture.setGestureTitle')} onClose={giveUp}>
      <Text style={styles.message}>{message}</Text>
      <GesturePad onFinish={take} label={message} />
    </Frame>
  );
}

const { HEIGHT_PERCENT } = UIMacro;

const styles = StyleSheet.create({
  message: {
    height: 45 * HEIGHT_PERCENT,
    marginBottom: 100 * HEIGHT_PERCENT,
    textAlign: 'center',
    textAlignVertical: 'center',
    lineHeight: 45 * HEIGHT_PERCENT,
    fontSize: 15,
    color: AppTheme.MAIN_TXT_COLOR,
  },
});
