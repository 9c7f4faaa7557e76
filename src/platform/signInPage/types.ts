export interface SignInPageProps {
  uri: string;
  /** What the page takes the app for; without it, for the phone's own browser. */
  userAgent?: string;
  /** What the page posts. Pages that it leads to, on other hosts, are not heard. */
  onMessage: (text: string) => void;
}
