/**
 * A browser lets nobody choose these headers, and a page shows without us what it may see. Through us it could read what
 * other servers tell the app alone.
 */
export const fetchPicture: (url: string, ownHost: boolean) => Promise<undefined> = async () => undefined;
