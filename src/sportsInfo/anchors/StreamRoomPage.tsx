/*
 * Enters a live room as soon as it is mounted and takes itself off the history once the entry call
 * reports success. Until then it shows a spinner, and a retry view when the call ends without
 * success.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onEnterLiveRoom } from '@/common/device/liveRoom';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { AppToast } from '@/core/overlay/AppToast';
import { liveStream } from '@/platform/liveStream';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { NoData } from '../infoWidgetKit/NoData';
import { useIsLogin } from '../signIn';
import { theme } from '../theme/infoTheme';

/** The way into a match's live room, which the phone's shell draws over it. */
export default function StreamRoomPage() {
  useLanguage();
  const isLogin = useIsLogin();
  const history = useHistory();
  const { roomId } = paramsOf(history, 'streamRoom');
  const [isEntering, setEntering] = useState(true);
  // A change of `roomId` or `isLogin` makes a new function, and the effect below then enters
  // again.
  const enter = useCallback(async () => {
    setEntering(true);
    AppToast.loading();
    // A local variable, not state: the callback sets it during the await, and the line after must
    // read it at once.
    let isIn = false;
    await onEnterLiveRoom({ roomId, isLogin }, () => {
      isIn = true;
      // Whoever leaves the room is back where they chose it.
      if (history.isFocused()) history.goBack();
    });
    // After a successful entry the spinner stays, so no retry view flashes up while the page is
    // leaving.
    if (!isIn) setEntering(false);
  }, [history, roomId, isLogin]);
  // Without a room or a `liveStream` nothing is attempted, and `drawRoom` explains which is
  // lacking.
  const canEnter = Boolean(roomId && liveStream);
  useEffect(() => {
    if (canEnter) void enter();
  }, [canEnter, enter]);

  const drawRoom = () => {
    // Only the matches of anchors have one.
    if (!roomId) return <NoData />;
    if (!liveStream) return <NoData label={t('view.local.home.touristThirdAppTitle')} />;
    return isEntering ? <InnerLoading /> : <LoadFailed onRetry={() => void enter()} />;
  };
  return (
    <View style={styles.page}>
      <HeaderView />
      {drawRoom()}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.themes_16 } });
