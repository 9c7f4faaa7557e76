import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { formText } from './formText';

const SMALLEST = 9.5;
/** Of Latin letters and of Chinese characters, in heights of the text; a little more than most fonts need. */
const widthOf = (text: string) => [...text].reduce((sum, sign) => sum + (sign < '\u2e80' ? 0.53 : 1), 0);

/** An input keeps its hint on one line and cuts what doesn't fit: a long one is written smaller until the field is filled. */
export function useHintSize(hint: string, value?: string) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const fontSize = Math.min(formText.fontSize, Math.max(SMALLEST, room / widthOf(hint)));
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
    hintStyle: value ? undefined : { fontSize },
  };
}
