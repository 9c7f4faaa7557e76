/** A browser's back button belongs to its history. */
export function onBackButton(_press: () => void): () => void {
  return () => {};
}
