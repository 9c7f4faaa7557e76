import { useState } from 'react';
import { RemoteImage } from '@/common/components/RemoteImage';

interface Size {
  width: number;
  height: number;
}

interface Props {
  uri: string;
  maxWidth: number;
  maxHeight: number;
  /** Told once, when the picture has come. */
  afterScale?: (size: Size) => void;
}

const TALL = 1.4;

/** A picture takes the whole width; one that would be too high gives way. */
export function scaleAdvert({ width, height }: Size, maxWidth: number, maxHeight: number) {
  const ratio = height / width;
  if (ratio <= maxHeight / maxWidth) {
    return { width: maxWidth, height: maxWidth * ratio, resizeMode: 'contain' } as const;
  }
  const tallest = ratio > TALL ? TALL * maxWidth : maxHeight;
  return { width: maxWidth, height: tallest, resizeMode: 'stretch' } as const;
}

/** The picture of an advert, as high as it is. */
export function AdvertImage({ uri, maxWidth, maxHeight, afterScale }: Props) {
  const [scaled, setScaled] = useState<ReturnType<typeof scaleAdvert>>();
  // A picture without a place isn't loaded.
  const { resizeMode = 'contain', ...size } = scaled ?? { width: maxWidth, height: maxWidth };
  return (
    <RemoteImage
      uri={uri}
      style={size}
      resizeMode={resizeMode}
      placeholder={false}
      onLoad={({ source }) => {
        if (scaled || !source.width) return;
        const fitting = scaleAdvert(source, maxWidth, maxHeight);
        setScaled(fitting);
        afterScale?.(fitting);
      }}
    />
  );
}
