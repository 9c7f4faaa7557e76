/*
 * A confirm button that can be pressed from the start, whether or not its remote picture ever
 * arrives. The picture is loaded on top of a plain button with text; once it has loaded, the text
 * and the plain colours go, and if it fails, the picture goes instead.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppPressable } from '../AppPressable';
import { RemoteImage } from '../RemoteImage';

const { WIDTH_PERCENT } = UIMacro;

/** A button that the site draws. Until its picture has come, and if there is none, it is one of ours. */
export function PictureButton({ picture, onPress }: { picture?: string; onPress: () => void }) {
  // Without a `picture` nothing is loaded, so this stays 'waiting' and the plain button remains.
  const [state, setState] = useState<'waiting' | 'drawn' | 'failed'>('waiting');
  const text = t('view.local.common.confirm');
  // The label is needed because the text is gone once the picture is drawn. The image has to be
  // mounted while still 'waiting', or `onLoad` would never come.
  return (
    <AppPressable
      style={[styles.button, state !== 'drawn' && styles.ours]}
      onPress={onPress}
      aria-label={text}
    >
      {state === 'drawn' ? null : <Text style={styles.text}>{text}</Text>}
      {picture && state !== 'failed' ? (
        <RemoteImage
          uri={picture}
          style={StyleSheet.absoluteFill}
          resizeMode="contain"
          placeholder={false}
          onLoad={() => setState('drawn')}
          onError={() => setState('failed')}
        />
      ) : null}
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 140 * WIDTH_PERCENT,
    height: 45 * WIDTH_PERCENT,
    marginTop: 24 * WIDTH_PERCENT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ours: { borderRadius: 23 * WIDTH_PERCENT, backgroundColor: '#ffd95e' },
  text: { fontSize: 17 * WIDTH_PERCENT, fontWeight: 'bold', color: '#8a1a10' },
});
