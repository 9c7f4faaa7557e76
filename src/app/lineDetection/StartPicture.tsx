/*
 * Gives the start-up screens their common look: a background, an optional logo, and at the bottom
 * the caller's content above the version. `FirstPicture` fills it with an empty progress bar, so
 * the later screen can take over without a change of layout.
 */
import { type ReactNode, useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { configs } from '@/core/configs';
import { device } from '@/platform/device';
import { hideSplash } from '@/platform/splash';
import { StatusBar } from '@/platform/statusBar';
import { ProgressBlock } from './ProgressBlock';

interface Props {
  showLogo?: boolean;
  /** What is going on, above the version. */
  children: ReactNode;
  /** Covers it all. */
  above?: ReactNode;
}

/** How the app looks while it starts. */
export function StartPicture({ showLogo, children, above }: Props) {
  // An effect runs after the first commit, so the splash stays until this picture has been
  // rendered. The empty list keeps it to once per mount.
  useEffect(hideSplash, []);
  // Order matters: `above` comes last and so is painted over the rest. A `fadeDuration` of 0 turns
  // off Android's default fade, which would let the page's colour show through first.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Image
        source={require('@/images/bg_image.webp')}
        style={styles.background}
        resizeMode="cover"
        fadeDuration={0}
      />
      {showLogo ? (
        <Image source={require('@/images/app_logo.webp')} style={styles.logo} resizeMode="contain" />
      ) : null}
      <View style={styles.bottom}>
        {children}
        <Text style={styles.version}>{`v${device.appVersion}${configs.updateLabel}`}</Text>
      </View>
      {above}
    </View>
  );
}

export const Buttons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

/**
 * The button has a least width and not a fixed one, so a longer translation widens it, and the row
 * wraps when two no longer fit side by side.
 */
export function PanelButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable style={styles.button} onPress={onPress} role="button">
      <Text style={styles.text}>{title}</Text>
    </Pressable>
  );
}

/** Stands until the search for a line shows how far it is. */
export const FirstPicture = () => (
  <StartPicture>
    <ProgressBlock found={false} progress={0} />
  </StartPicture>
);

/**
 * The background states its width and height because a bundled image otherwise takes its own size.
 * The logo's top margin is a share of the page's width, not its height: 45% of 400 is 180.
 */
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
  text: { fontSize: 14, textAlign: 'center', color: '#fff' },
  version: { fontSize: 12, color: 'rgba(255, 255, 255, 0.6)' },
});
