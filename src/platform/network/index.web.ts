/** A page that has loaded had a connection; whether it still does, the first request tells. */
export function onceConnected(callback: () => void): () => void {
  const timer = setTimeout(callback, 0);
  return () => clearTimeout(timer);
}

/** A browser keeps it from its pages. */
export const ownAddress = async (): Promise<string> => '';
