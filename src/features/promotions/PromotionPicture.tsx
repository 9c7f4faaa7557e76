import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ActivityMessage } from '@/api/types';
import { RemoteImage } from '@/common/components/RemoteImage';
import { measured, measureOf, pictureOf } from './pictureMeasures';

interface Props {
  promotion: ActivityMessage;
  /** Height over width until the picture has come. */
  likely: number;
  style?: StyleProp<ViewStyle>;
}

/** A promotion's picture in its own shape. Nothing where it has none. */
export function PromotionPicture({ promotion, likely, style }: Props) {
  const picture = pictureOf(promotion);
  const [scale, setScale] = useState(() => measureOf(promotion)?.hwScale);
  if (!picture) return null;
  return (
    <RemoteImage
      uri={picture}
      resizeMode="contain"
      style={[styles.picture, { aspectRatio: 1 / (scale ?? likely) }, style]}
      onLoad={({ source }) => {
        measured(picture, source);
        setScale(measureOf(promotion)?.hwScale);
      }}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
