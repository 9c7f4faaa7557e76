/** A count with the word for what it counts. Chinese and Japanese put no blank between them. */
export const counted = (count: number | string, word: string): string =>
  /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(word)
    ? `${count}${word}`
    : `${count} ${word}`;
