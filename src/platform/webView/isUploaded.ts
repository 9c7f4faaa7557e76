/** Files that anybody may have uploaded lie on the site's own host, and must not pass for the site. */
export function isUploaded(address: string): boolean {
  try {
    const { pathname } = new URL(address, globalThis.location?.href);
    // Letters may hide behind their numbers. What is no Latin letter may be in any encoding, and stays.
    const path = pathname.replace(/%[2-7][\da-f]/gi, (sign) => decodeURIComponent(sign));
    return /\/fserver\//i.test(path);
  } catch {
    return true;
  }
}
