import type { ViewProps } from 'react-native';

export interface LayerProps extends Pick<ViewProps, 'style' | 'children'> {
  /** By a dialog or a page: nobody reaches it. */
  isCovered: boolean;
}
