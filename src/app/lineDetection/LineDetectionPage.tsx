import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { configs } from '@/core/configs';
import { t } from '@/core/i18n/i18n';
import { systemAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { onceConnected } from '@/platform/network';
import { lockPortrait } from '@/platform/orientation';
import { hideSplash } from '@/platform/splash';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { loadMain } from '../loadMain';
import { LineDetectionContainer, type LineDetectionProps } from './LineDetectionContainer';
import { ProgressBlock } from './ProgressBlock';
import { StartAd } from './StartAd';
import { type StartUpView, StartUpWorker, startView } from './StartUpWorker';

function StartUpScreen({ store }: LineDetectionProps) {
  const [view, setView] = useState(startView);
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
  const started = useRef(false);

  useEffect(() => {
    hideSplash();
    lockPortrait();
    const start = () => {
      if (!started.current) void worker.start();
      started.current = true;
    };
    // An iPhone asks its owner for network access at the first start: nothing can be reached before.
    const stopWaiting = Platform.OS === 'ios' ? onceConnected(start) : undefined;
    if (!stopWaiting) start();
    // Back from an error page there is still no site: the start begins anew. The page's first picture is no return.
    let isCovered = false;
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
    if (!hasLine) return;
    loadMain()
      .then(() => import('@/features/shell/Shell'))
      .catch(() => undefined);
  }, [hasLine]);

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Image source={require('@/images/bg_image.webp')} style={styles.background} resizeMode="cover" />
      {view.showLogo && !view.ad ? (
        <Image source={require('@/images/app_logo.webp')} style={styles.logo} resizeMode="contain" />
      ) : null}
      <View style={styles.bottom}>
        <Status view={view} onRetry={() => void worker.retry()} />
        <Text style={styles.version}>{`v${device.appVersion}${configs.updateLabel}`}</Text>
      </View>
      {view.ad ? <StartAd picture={view.ad} countdown={view.countdown} onSkip={() => worker.skip()} /> : null}
    </View>
  );
}

function Status({ view, onRetry }: { view: StartUpView; onRetry: () => void }) {
  const { error } = view;
  if (error) {
    const details = () => void systemAlert(error.title, error.message, t('view.local.lineDetection.close'));
    return (
      <View style={styles.buttons}>
        <PanelButton title={t('view.local.lineDetection.retry')} onPress={onRetry} />
        <PanelButton title={t('view.local.lineDetection.checkDetail')} onPress={details} />
      </View>
    );
  }
  if (view.debug) {
    return (
      <View style={styles.buttons}>
        <Text style={styles.text}>{t('view.local.lineDetection.entering')(AppTheme.APP_NAME)}</Text>
        <ActivityIndicator size="small" color="#fff" />
      </View>
    );
  }
  return <ProgressBlock found={view.found} progress={view.progress} />;
}

function PanelButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable style={styles.button} onPress={onPress} role="button">
      <Text style={styles.text}>{title}</Text>
    </Pressable>
  );
}

export const LineDetectionPage = LineDetectionContainer(StartUpScreen);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#0d1117' },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  logo: { width: 220, height: 58, marginTop: '45%' },
  bottom: { position: 'absolute', bottom: 48, left: 16, right: 16, alignItems: 'center', gap: 28 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
  button: {
    minWidth: 120,
    height: 45,
    paddingHorizontal: 16,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
  text: { fontSize: 14, color: '#fff' },
  version: { fontSize: 12, color: 'rgba(255, 255, 255, 0.6)' },
});
