import type { zhCN } from './zh-CN';

type Areas = (typeof zhCN)['local'] & Pick<typeof zhCN, 'container'>;

/** A part of another tree, in another language; its builders are called with the same values. */
export type Translation<Tree> = Tree extends string
  ? string
  : Tree extends readonly string[]
    ? string[]
    : Tree extends (...values: infer Values) => infer Result
      ? (...values: Values) => Translation<Result>
      : { [Name in keyof Tree]?: Translation<Tree[Name]> };

/**
 * What another language may say in one area. zh-CN has every key and speaks for a language that lacks one: leave
 * such a key out, don't copy it and don't leave it empty.
 */
export type Area<Name extends keyof Areas> = Translation<Areas[Name]>;
