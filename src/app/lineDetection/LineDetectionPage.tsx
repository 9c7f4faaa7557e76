/*
 * Draws the start-up screen from the view that a `StartUpWorker` reports through `onChange`. The
 * screen in turn tells the worker when to start, retry, skip the advertisement or stop. Once there
 * is a line or the view is in debug, it also begins to load the main stack's code.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { systemAlert } from '@/platform/alert';
import { onceConnected } from '@/platform/network';
import { lockPortrait } from '@/platform/orientation';
import { AppTheme } from '@/theme/AppTheme';
import { loadMain } from '../loadMain';
import { LineDetectionContainer, type LineDetectionProps } from './LineDetectionContainer';
import { ProgressBlock } from './ProgressBlock';
import { StartAd } from './StartAd';
import { Buttons, PanelButton, StartPicture } from './StartPicture';
import { type StartUpView, StartUpWorker, startView } from './StartUpWorker';

function StartUpScreen({ store }: LineDetectionProps) {
  const [view, setView] = useState(startView);
  // Made in a state initialiser, so one worker serves the screen for as long as it is mounted and
  // renders don't begin another search.
  const [worker] = useState(
    () =>
      new StartUpWorker({
        onChange: setView,
        getFetchFn: store.getFetchFn,
        loadMain,
        replace: (route) => store.history.replace(route),
        isShown: () => store.history.isFocused(),
      }),
  );
  // A ref and not state: the listeners below must read its present value, and a change needs no
  // new picture.
  const started = useRef(false);

  useEffect(() => {
    lockPortrait();
    const start = () => {
      // However often this is called, the worker is started once; later attempts go through
      // `retry`.
      if (!started.current) void worker.start();
      started.current = true;
    };
    // An iPhone asks its owner for network access at the first start: nothing can be reached before.
    const stopWaiting = Platform.OS === 'ios' ? onceConnected(start) : undefined;
    if (!stopWaiting) start();
    // Back from an error page there is still no site: the start begins anew. The page's first picture is no return.
    let isCovered = false;
    // `blur` sets the flag and `focus` acts on it. A first `focus` finds it false and does
    // nothing; `blur` and then `focus` leads to one retry. If the start still waits for the
    // network, the return is left to that start.
    const stopsWatching = [
      store.history.addListener('blur', () => {
        isCovered = true;
      }),
      store.history.addListener('focus', () => {
        if (isCovered && started.current) void worker.retry();
        isCovered = false;
      }),
    ];
    return () => {
      stopWaiting?.();
      for (const stop of stopsWatching) stop();
      worker.unmountPage();
    };
  }, [worker, store]);

  // Sooner, the main stack's code would hold up the search for a line.
  const hasLine = view.found || view.debug;
  useEffect(() => {
    // This is only a head start, as the worker has `loadMain` too. The empty catch keeps a failed
    // load from becoming an unhandled rejection.
    if (hasLine) loadMain().catch(() => undefined);
  }, [hasLine]);

  const ad = view.ad ? (
    <StartAd picture={view.ad} countdown={view.countdown} onSkip={() => worker.skip()} />
  ) : null;
  return (
    <StartPicture showLogo={view.showLogo && !view.ad} above={ad}>
      <Status view={view} onRetry={() => void worker.retry()} />
    </StartPicture>
  );
}

/**
 * An error goes before everything else, so its buttons show even when the view is in debug or has
 * a line.
 */
function Status({ view, onRetry }: { view: StartUpView; onRetry: () => void }) {
  const { error } = view;
  if (error) {
    const details = () => void systemAlert(error.title, error.message, t('view.local.lineDetection.close'));
    return (
      <Buttons>
        <PanelButton title={t('view.local.lineDetection.retry')} onPress={onRetry} />
        <PanelButton title={t('view.local.lineDetection.checkDetail')} onPress={details} />
      </Buttons>
    );
  }
  if (view.debug) {
    return (
      <Buttons>
        <Text style={styles.text}>{t('view.local.lineDetection.entering')(AppTheme.APP_NAME)}</Text>
        <ActivityIndicator size="small" color="#fff" />
      </Buttons>
    );
  }
  return <ProgressBlock found={view.found} progress={view.progress} />;
}

export const LineDetectionPage = LineDetectionContainer(StartUpScreen);

const styles = StyleSheet.create({ text: { fontSize: 14, textAlign: 'center', color: '#fff' } });
