/** A count or a name with the word that follows it. Chinese and Japanese put no blank between; some texts bring theirs. */
export const joined = (first: number | string, word: string): string =>
  /^[\s\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(word)
    ? `${first}${word}`
    : `${first} ${word}`.trimStart();
