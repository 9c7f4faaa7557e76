import type { LanguagePrompt } from '@/i18n/LanguagePrompt';
import type { zhCN } from '@/i18n/zh-CN';

type Texts = typeof zhCN & { local: { home: LanguagePrompt } };

type Entry = string | readonly unknown[] | ((...values: never[]) => unknown);
type Paths<Tree, Path extends string> = Tree extends Entry
  ? Path
  : { [Name in keyof Tree & (string | number)]: Paths<Tree[Name], `${Path}.${Name}`> }[keyof Tree &
      (string | number)];
type At<Tree, Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? At<Child<Tree, Head>, Rest>
  : Child<Tree, Path>;
type Child<Tree, Name extends string> = Name extends keyof Tree
  ? Tree[Name]
  : Name extends `${infer Number extends number}`
    ? Number extends keyof Tree
      ? Tree[Number]
      : never
    : never;

/** Every key that a screen may ask for; a misspelt one does not compile. */
export type TextKey = Paths<Texts, 'view'>;
/** What stands at a key: a text, or a builder that the caller applies to its values. */
export type TextAt<Key extends TextKey> = At<{ view: Texts }, Key>;
