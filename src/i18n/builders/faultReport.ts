/** What a member tells customer service about a fault; the device's address may not be known. */
export const faultReport =
  (report: (address: string, version: string) => string, unknown: string) =>
  (address: string, version: string): string =>
    report(address || unknown, version);
