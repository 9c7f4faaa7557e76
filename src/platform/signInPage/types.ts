export interface SignInPageProps {
  uri: string;
  /** What the page takes the app for; without it, for the phone's own browser. */
  userAgent?: string;
  /**
   * Nobody is still signed in at the provider when the page opens: whoever holds the phone has to prove who they are.
   * Only where `canForget` says so.
   */
  withoutCookies?: boolean;
  /** What the page posts. Pages that it leads to, on other hosts, are not heard. */
  onMessage: (text: string) => void;
}
