export const RegTool = {
  /** Whether an address holds an IP address; a search, so scheme and port may stand around it. */
  validIp(text: string | undefined): boolean {
    return /\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}|\.\.\./.test(text ?? '');
  },
};

/** The host name alone: no scheme, port or path. */
export function hostNameOf(address: string): string {
  return (
    address
      .replace(/https?:\/\//g, '')
      .split('/', 1)[0]
      ?.split(':', 1)[0] ?? ''
  );
}
