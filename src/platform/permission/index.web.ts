/** A browser asks nobody before it saves a file. */
export async function requestStorage(_reason: object): Promise<boolean> {
  return true;
}
