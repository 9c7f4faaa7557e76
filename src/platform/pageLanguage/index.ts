/** A phone knows what its apps speak. */
export function tellLanguage(_code: string): void {}
