import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Theme } from '../Theme';

/** Named style entries; a screen lays them over its own of the same name. */
export type StyleEntries<Name extends string> = {
  readonly [Entry in Name]?: ViewStyle & TextStyle & ImageStyle;
};

/** What the variants of a theme's layout are computed from. */
export interface StyleContext {
  readonly theme: Readonly<Theme>;
  /** The screen's sides over those of the reference screen. */
  readonly WIDTH_PERCENT: number;
  readonly HEIGHT_PERCENT: number;
  readonly screenWidth: number;
  readonly isIphoneX: boolean;
}

export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
