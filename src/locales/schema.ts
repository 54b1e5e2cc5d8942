import type { en } from './en';
import type { older } from './older';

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

/** The table of another language. What it lacks, riders read in English. */
export type Translation = TextsLike<typeof en & typeof older>;

type TextsLike<English> = {
  readonly [Name in keyof English]?: English[Name] extends string
    ? string
    : TextsLike<English[Name]>;
};
