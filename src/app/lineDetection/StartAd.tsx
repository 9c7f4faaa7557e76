import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { lineHeaders } from '@/core/line/lineHeaders';
import { pictureSource } from '@/platform/pictureSource';

interface StartAdProps {
  picture: string;
  countdown: number;
  onSkip: () => void;
}

export function StartAd({ picture, countdown, onSkip }: StartAdProps) {
  // Made once: the countdown draws this anew every second.
  const [source] = useState(() => pictureSource(picture, lineHeaders(picture)));
  return (
    <View style={StyleSheet.absoluteFill}>
      <Image source={source} style={StyleSheet.absoluteFill} resizeMode="stretch" />
      <Pressable style={styles.skip} onPress={onSkip} role="button">
        <Text style={styles.text}>{t('view.local.lineDetection.skip')(countdown)}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  skip: {
    position: 'absolute',
    top: 30,
    right: 30,
    // Wider than its look asks for where a language needs more room than the Chinese text.
    minWidth: 55,
    height: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  text: { fontSize: 14, color: '#fff' },
});
