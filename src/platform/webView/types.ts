export interface PageViewProps {
  uri: string;
  /** Request headers for the page; a browser frame can't send any. */
  headers?: Record<string, string>;
}
