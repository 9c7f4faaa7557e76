/** The site speaks Chinese and English; whoever asks in another language gets English. */
export const say = (locale: string | undefined, chinese: string, english: string): string =>
  !locale || locale.startsWith('zh') ? chinese : english;
