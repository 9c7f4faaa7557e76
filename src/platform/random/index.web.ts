/** Browsers can do it by themselves: with the library the first picture would come later. */
export const getRandomValues = <Values extends Uint8Array<ArrayBuffer> | Uint32Array<ArrayBuffer>>(
  values: Values,
): Values => crypto.getRandomValues(values);
