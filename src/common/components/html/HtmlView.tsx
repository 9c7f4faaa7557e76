import { memo, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { openLogin } from '@/core/navigation/entrance';
import type { PageSource } from '@/platform/webView/types';
import { LinePage } from './LinePage';
import { SitePage } from './SitePage';

/** As much of a screen's history as a web page needs to make way for the login page. */
export interface PageHistory {
  replace(name: 'login'): void;
}

export interface HtmlViewProps {
  /** A page, or the link of a game. */
  htmlView?: PageSource | string;
  /** Wins over `htmlView`. */
  staticHtml?: PageSource;
  /** `htmlView` is a game's link: a full address or a path on the line. */
  isGame?: boolean;
  /** `staticHtml` is what signs the member in to a game. */
  isGameHtml?: boolean;
  /** The page scrolls inside the view. */
  isScroll?: boolean;
  /** Fills the parent where no height is given; a text is otherwise as high as it needs. */
  isFull?: boolean;
  width?: DimensionValue;
  /** At least so high. */
  height?: DimensionValue;
  ownStyle?: StyleProp<ViewStyle>;
  originWhitelist?: string[];
  /** Comes along with the event `updateHeight`. */
  section?: number;
  /** How far the host shows a game to be, from 0 to 1: it never hears of less. */
  progressBar?: number;
  onLoadStart?: () => void;
  /** With two decimals, "0.00" to "1.00". */
  onLoadProgress?: (progress: string) => void;
  onLoadingClose?: () => void;
  /** Lets the app's login page take the place of the screen when the page asks for one. */
  history?: PageHistory;
}

interface ShownProps extends HtmlViewProps {
  mode: 'page' | 'game' | 'linePath';
  host: RefObject<HtmlViewProps>;
}

function modeOf({ isGame, isGameHtml, htmlView }: HtmlViewProps): ShownProps['mode'] {
  if (isGameHtml) return 'game';
  if (!isGame) return 'page';
  return /^https?:\/\//i.test(String(htmlView)) ? 'game' : 'linePath';
}

// A running game must not start over because its host is drawn anew.
const Shown = memo(
  function Shown({ mode, host, ...props }: ShownProps) {
    // The site's own login page never shows: the app's takes the place of the screen.
    const onLogin = () => openLogin({ closeAble: false }, () => host.current.history?.replace('login'));
    if (mode === 'linePath') return <LinePage path={String(props.htmlView)} onLogin={onLogin} />;
    return <SitePage {...props} isGame={mode === 'game'} host={host} onLogin={onLogin} />;
  },
  (_shown, { mode }) => mode !== 'page',
);

/** Shows pages of the site, HTML texts as high as they are, and the games that have no view of their own. */
export function HtmlView(props: HtmlViewProps) {
  const [mode] = useState(() => modeOf(props));
  const host = useRef(props);
  useLayoutEffect(() => {
    host.current = props;
  });
  return <Shown {...props} mode={mode} host={host} />;
}
