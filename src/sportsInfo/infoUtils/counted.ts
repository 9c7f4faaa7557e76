/** A count with the word for what it counts. Chinese and Japanese put no blank between them; some words bring theirs. */
export const counted = (count: number | string, word: string): string =>
  /^[\s\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(word)
    ? `${count}${word}`
    : `${count} ${word}`;
