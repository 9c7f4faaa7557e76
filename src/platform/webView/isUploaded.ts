/** Files that anybody may have uploaded lie on the site's own host, and must not pass for the site. */
export function isUploaded(address: string): boolean {
  try {
    const { pathname } = new URL(address, globalThis.location?.href);
    return /\/fserver\//i.test(decodeURIComponent(pathname));
  } catch {
    return true;
  }
}
