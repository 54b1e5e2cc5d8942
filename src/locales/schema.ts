import type { en } from './en';

/** A name may itself hold dots. */
export type Texts = { readonly [name: string]: string | Texts };

export type Tables = { en: () => Texts; [language: string]: () => Texts };

/** Every path that leads to a text, such as "rental.toast.error.unlocking". */
export type PathIn<Branch> = {
  [Name in keyof Branch & string]: Branch[Name] extends string
    ? Name
    : `${Name}.${PathIn<Branch[Name]>}`;
}[keyof Branch & string];

export type TextAt<Branch, Path> = Path extends keyof Branch
  ? Branch[Path]
  : Path extends `${infer Name}.${infer Rest}`
    ? TextAt<Branch[Name & keyof Branch], Rest>
    : never;

/**
 * The table of another language: all texts of the English one but those it names as lacking, which
 * riders read in English. "components.rateSelector" stands for all texts under it.
 */
export type Translation<Lacking extends string = never> = TranslationOf<
  typeof en,
  Lacking | 'issueReporting'
>;

type TranslationOf<Branch, Lacking extends string, Prefix extends string = ''> = {
  readonly [
    Name in keyof Branch & string as `${Prefix}${Name}` extends Lacking ? never : Name
  ]: Branch[Name] extends string
    ? string
    : TranslationOf<Branch[Name], Lacking, `${Prefix}${Name}.`>;
};
