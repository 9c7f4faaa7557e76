import type { ViewProps } from 'react-native';

export interface LayerProps extends Pick<ViewProps, 'style' | 'children'> {
  /** By a dialog: screen readers pass it over. */
  isCovered: boolean;
}
