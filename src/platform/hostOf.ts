/**
 * The host that a request to an address goes to. Strict on purpose: of "http://1.2.3.4:80@elsewhere/" a looser
 * reading takes the line for the host, and what only the line may know goes elsewhere.
 */
export function hostOf(address: string): string | undefined {
  return /^https?:\/\/([^/?#\\@:\s]+)(?::\d+)?(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
}
