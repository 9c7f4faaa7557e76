import { use, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ViewportContext } from '@/common/components/longPage/Viewport';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { useSubPageController } from './SubPageContext';

/** In screens: how far from its end a list asks for more. */
const NEAR = 0.1;

/** Closes a list of games, `top` below its beginning, and has the next page asked for when the member gets near. */
export function ListFooter({ top }: { top: number }) {
  const { service, lastPage, nextFailed } = useSubPageController();
  const viewport = use(ViewportContext);
  const wasNear = useRef(false);
  useEffect(() => {
    const look = () => {
      const isNear = viewport.top + viewport.height * (1 + NEAR) >= top;
      if (isNear && !wasNear.current) void service.nextPage();
      wasNear.current = isNear;
    };
    // A page that has come has moved the end away.
    wasNear.current = false;
    look();
    return viewport.subscribe(look);
  }, [viewport, service, top]);

  const waiting = nextFailed ? t('view.local.home.pleaseClickRetry') : t('view.local.game.loadingMore');
  return (
    <Pressable
      onPress={() => void service.retry()}
      disabled={!nextFailed}
      role={nextFailed ? 'button' : undefined}
    >
      <Text style={styles.text}>{lastPage ? t('view.local.game.lastPage') : waiting}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { padding: 16, textAlign: 'center', fontSize: 12, color: AppTheme.ASSIST_FONT_COLOR },
});
