/*
 * Draws the picture with its loose piece and the slider that moves it. Both share one animated
 * value, kept in pixels of the picture: the slider writes it, and the piece follows at `value *
 * scale` points without a render. On release the value goes to the caller still in pixels.
 */
import { Animated, Image, StyleSheet, View } from 'react-native';
import type { CaptchaPuzzle } from '@/api/account';
import { t } from '@/core/i18n/i18n';
import { ResultBanner } from './ResultBanner';
import { SlideBar } from './SlideBar';

interface Props {
  puzzle: CaptchaPuzzle;
  scale: number;
  /** The piece's left edge, in pixels of the picture. */
  value: Animated.Value;
  /**
   * Nothing is shown while it is empty; "success" and "fail" decide the banner, and "fail" also
   * marks the slider.
   */
  result: unknown;
  onRelease: (value: number) => void;
}

/** A piece to be pushed into its gap. */
export function SliderPuzzle({ puzzle, scale, value, result, onRelease }: Props) {
  const {
    imageWidth = 0,
    imageHeight = 0,
    cutWidth = 0,
    cutHeight = 0,
    randomY = 0,
    target,
    slider,
  } = puzzle;
  const size = { width: imageWidth * scale, height: imageHeight * scale };
  // At a scale of 0.5 a piece with `randomY` 80 lies 40 points below the top edge; only its
  // horizontal place is left to the member.
  const piece = { width: cutWidth * scale, height: cutHeight * scale, top: randomY * scale };
  return (
    <>
      <View style={[styles.picture, size]}>
        <Image source={{ uri: target }} style={size} />
        <Animated.View
          style={[styles.piece, piece, { transform: [{ translateX: Animated.multiply(value, scale) }] }]}
        >
          <Image source={{ uri: slider }} style={StyleSheet.absoluteFill} />
        </Animated.View>
        {result ? (
          <ResultBanner
            key={String(result)}
            passed={result === 'success'}
            refusal={t('view.local.common.verifyCode.imageError')}
          />
        ) : null}
      </View>
      <SlideBar
        value={value}
        max={imageWidth}
        width={size.width}
        isWrong={result === 'fail'}
        onRelease={onRelease}
      />
    </>
  );
}

/**
 * The slider runs to the picture's full width but places the piece by its left edge, so near the
 * end the piece sticks out and has to be cut off.
 */
const styles = StyleSheet.create({
  picture: { overflow: 'hidden', backgroundColor: '#eef1f6' },
  piece: { position: 'absolute', left: 0 },
});
