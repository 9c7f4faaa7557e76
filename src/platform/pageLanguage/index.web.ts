/** By this a browser chooses the voice that reads the page, and whether to offer a translation. */
export function tellLanguage(code: string): void {
  // Sites have another code for Indonesian than browsers.
  document.documentElement.lang = code.replace(/^in-/, 'id-');
}
