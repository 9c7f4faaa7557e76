/** Whether a text is a full address. */
export function checkValidUrl(text: string): boolean {
  try {
    return Boolean(new URL(text));
  } catch {
    return false;
  }
}
