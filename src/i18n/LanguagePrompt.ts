/**
 * Offers a member the other language of their country. Only the packs of such a pair have these texts, each with
 * the words of the other language beside its own.
 */
export interface LanguagePrompt {
  switchLang: string;
  questionText: string;
  remain: string;
  remainText: string;
  switch: string;
  switchText: string;
}
