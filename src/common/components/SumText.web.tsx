import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { SumTextProps } from './sumTextProps';

/** Type that is a little smaller isn't a little narrower in all fonts. */
const SPARE = 0.99;

/** Browsers don't fit type to its room by themselves. */
function fitToRoom(line: HTMLElement, size: number): void {
  // Only a line that was made smaller is touched: a table has hundreds.
  if (line.style.fontSize) line.style.fontSize = `${size}px`;
  const text = document.createRange();
  text.selectNodeContents(line);
  const { paddingLeft, paddingRight } = getComputedStyle(line);
  const needs = text.getBoundingClientRect().width;
  const room =
    line.getBoundingClientRect().width - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
  if (room > 0 && needs > room) line.style.fontSize = `${(SPARE * size * room) / needs}px`;
}

/** A sum on one line, whole: cut off, it would be another sum. Where there is little room its type is smaller. */
export function SumText(props: SumTextProps) {
  const line = useRef<ComponentRef<typeof Text>>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  const refit = () => {
    if (line.current) fitToRoom(line.current as unknown as HTMLElement, fontSize);
  };
  useLayoutEffect(refit);
  return <Text {...props} ref={line} numberOfLines={1} onLayout={refit} />;
}
