import { type Href, router, useLocalSearchParams } from 'expo-router';

/** Converts one parameter to text for the URL, and back. */
type ParamType<Value> = {
  read(text: string | undefined): Value;
  /** Undefined leaves the parameter out of the URL. */
  write(value: Value): string | undefined;
};

const emptyToUndefined = (value: string | undefined) => value || undefined;

export const requiredText: ParamType<string> = {
  read: value => value ?? '',
  write: emptyToUndefined,
};
export const text: ParamType<string | undefined> = {
  read: emptyToUndefined,
  write: emptyToUndefined,
};
export const flag: ParamType<boolean | undefined> = {
  read: value => value === 'true',
  write: value => (value ? 'true' : undefined),
};
/** The items must not contain commas. */
export const list: ParamType<string[] | undefined> = {
  read: value => value?.split(',').filter(Boolean),
  write: values => emptyToUndefined(values?.join(',')),
};
export const number: ParamType<number | undefined> = {
  read: value => (value && Number.isFinite(Number(value)) ? Number(value) : undefined),
  write: value => value?.toString(),
};
export const oneOf = <Value extends string>(
  values: readonly Value[],
): ParamType<Value | undefined> => ({
  read: value => values.find(known => known === value),
  write: value => value,
});

type Pathname = Extract<Href, { pathname: unknown }>['pathname'];

/** Declares a route's parameters once, for opening the route and for reading them on its screen. */
export function typedRoute<Params extends object>(
  pathname: Pathname,
  types: { [Name in keyof Params]-?: ParamType<Params[Name]> },
) {
  const names = Object.keys(types) as (keyof Params & string)[];

  function toSearchParams(params: Params) {
    const texts = names.map(name => [name, types[name].write(params[name])] as const);
    return Object.fromEntries(texts.filter(([, written]) => written !== undefined));
  }

  const toHref = (params: Params) => ({ pathname, params: toSearchParams(params) }) as Href;

  function fromSearchParams(texts: Record<string, string | string[] | undefined>) {
    // The router gives an array when a parameter is in the URL more than once.
    const values = names.map(name => [name, types[name].read([texts[name]].flat()[0])]);
    return Object.fromEntries(values) as Params;
  }

  return {
    toHref,
    toSearchParams,
    fromSearchParams,
    /** By default it replaces the current screen: "back" must not lead into a finished flow. */
    open: (params: Params, navigation: 'replace' | 'push' | 'navigate' = 'replace') =>
      router[navigation](toHref(params)),
    useParams: () => fromSearchParams(useLocalSearchParams()),
  };
}
