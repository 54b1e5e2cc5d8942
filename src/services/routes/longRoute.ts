import { type Href, router, useLocalSearchParams } from 'expo-router';

/** How one value travels in an address, where everything is text. */
type Form<Value> = {
  read(text: string | undefined): Value;
  /** Nothing: the value is left out of the address. */
  write(value: Value): string | undefined;
};

const filled = (text: string | undefined) => text || undefined;

export const id: Form<string> = { read: text => text ?? '', write: filled };
export const text: Form<string | undefined> = { read: filled, write: filled };
export const flag: Form<boolean | undefined> = {
  read: value => value === 'true',
  write: value => (value ? 'true' : undefined),
};
export const list: Form<string[] | undefined> = {
  read: value => value?.split(',').filter(Boolean),
  write: values => filled(values?.join(',')),
};
export const number: Form<number | undefined> = {
  read: value => (value && Number.isFinite(Number(value)) ? Number(value) : undefined),
  write: value => value?.toString(),
};
/** Anything else counts as missing. */
export const oneOf = <Value extends string>(values: readonly Value[]): Form<Value | undefined> => ({
  read: value => values.find(known => known === value),
  write: value => value,
});

type Pathname = Extract<Href, { pathname: unknown }>['pathname'];

/** An address with many values: one place says what they are, how they are sent and read. */
export function longRoute<Params extends object>(
  pathname: Pathname,
  forms: { [Name in keyof Params]-?: Form<Params[Name]> },
) {
  const names = Object.keys(forms) as (keyof Params & string)[];

  function write(params: Params) {
    const texts = names.map(name => [name, forms[name].write(params[name])] as const);
    return Object.fromEntries(texts.filter(([, written]) => written !== undefined));
  }

  const address = (params: Params) => ({ pathname, params: write(params) }) as Href;

  function read(texts: Record<string, string | string[] | undefined>) {
    const values = names.map(name => [name, forms[name].read([texts[name]].flat()[0])]);
    return Object.fromEntries(values) as Params;
  }

  return {
    address,
    write,
    read,
    /** Most flows must not be walked back into: they replace the screen they come from. */
    open: (params: Params, how: 'replace' | 'push' | 'navigate' = 'replace') =>
      router[how](address(params)),
    useParams: () => read(useLocalSearchParams()),
  };
}
