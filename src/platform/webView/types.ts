import type { ReactElement, Ref } from 'react';

interface LoadFault {
  url: string;
  code: number;
  description: string;
}

export interface PageHandle {
  reload(): void;
}

/** A page of somebody's server, or HTML that the app itself has. */
export type PageSource =
  | {
      uri: string;
      /** Request headers for the page; a browser frame can't send any. */
      headers?: Record<string, string>;
      html?: undefined;
    }
  | { html: string /** What its links are relative to. */; baseUrl?: string; uri?: undefined };

export type PageViewProps = PageSource & {
  ref?: Ref<PageHandle>;
  /** Where the view may lead; addresses of other kinds go to the phone. */
  originWhitelist?: string[];
  scrollEnabled?: boolean;
  /** Runs in the app's own HTML before all that it brings. */
  script?: string;
  /** The app's own HTML leads on to a page that needs cookies and storage of its own, as a game's sign-in does. */
  leadsOn?: boolean;
  /** As a phone's browser shows it: with the member's text size, plain http in https pages, a sign that it loads. */
  asBrowser?: boolean;
  /**
   * Whether an address may load; asked before it does. `isWanted` is false when a text leads there that the member has
   * not pressed.
   */
  onRequest?: (address: string, isWanted: boolean) => boolean;
  /** The view has gone to an address. */
  onNavigate?: (address: string) => void;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  onLoadEnd?: () => void;
  onFault?: (fault: LoadFault) => void;
  renderFault?: (code: number, description: string) => ReactElement;
  /**
   * What the app's own HTML posts to `ReactNativeWebView`, with the way to answer it. Nobody else is heard: no
   * page of a server, none that the HTML leads to and none in a frame of it.
   */
  onMessage?: (text: string, reply: (text: string) => void) => void;
};

export interface CookieHandOverProps {
  /** Scheme, host and port of the site. */
  base: string;
  cookies: Record<string, string>;
  /** Gets the names of the cookies that the site's pages have now. */
  onDone: (names: string[]) => void;
}

export interface GameViewProps {
  ref?: Ref<PageHandle>;
  url: string;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
}

interface PageLine {
  currentIP: string;
  currentHost: string;
  /** Base address on the line, with a closing "/". */
  currentPreUrl: string;
}

/** Scheme, host and port, without a closing "/". */
export type LineBases = (line: PageLine) => { plain: string; secure: string };
