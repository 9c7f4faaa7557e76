/** By this a browser chooses the voice that reads the page, and whether to offer a translation. */
export function tellLanguage(code: string): void {
  document.documentElement.lang = code;
}
