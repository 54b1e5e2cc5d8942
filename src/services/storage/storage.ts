import AsyncStorage from '@react-native-async-storage/async-storage';

/** One value in the phone's storage. All methods reject if the storage fails. */
export type Stored<Value> = {
  /** Undefined if nothing is stored, or if the stored text cannot be parsed. */
  read(): Promise<Value | undefined>;
  write(value: Value): Promise<void>;
  remove(): Promise<void>;
};

type TextFormat<Value> = {
  parse: (text: string) => Value | undefined;
  format: (value: Value) => string;
};

export function stored<Value>(key: string, { parse, format }: TextFormat<Value>): Stored<Value> {
  return {
    async read() {
      const text = await AsyncStorage.getItem(key);
      return text === null ? undefined : parse(text);
    },
    write: value => AsyncStorage.setItem(key, format(value)),
    remove: () => AsyncStorage.removeItem(key),
  };
}

export const storedText = (key: string) =>
  stored<string>(key, { parse: text => text, format: text => text });

/** Either absent or true, which is stored as `textForTrue`. */
export const storedFlag = (key: string, textForTrue = 'true') =>
  stored<true>(key, {
    parse: text => text === textForTrue || undefined,
    format: () => textForTrue,
  });

export const storedRecord = <Value extends object>(key: string) =>
  stored<Value>(key, { parse: parseRecord<Value>, format: value => JSON.stringify(value) });

/** A time in milliseconds since 1970, stored as a number or as an ISO text. */
export const storedTime = (key: string, storedAs: 'milliseconds' | 'ISO') =>
  stored<number>(key, {
    parse: text =>
      finiteOrUndefined(storedAs === 'ISO' ? Date.parse(text) : Number.parseInt(text, 10)),
    format: time => (storedAs === 'ISO' ? new Date(time).toISOString() : String(time)),
  });

export function storedSet(key: string) {
  const list = stored<string[]>(key, { parse: parseTexts, format: texts => JSON.stringify(texts) });
  return {
    ...list,
    async add(text: string) {
      const texts = (await list.read()) ?? [];
      if (!texts.includes(text)) await list.write([...texts, text]);
    },
  };
}

export function storedCounter(key: string) {
  const count = stored<number>(key, {
    parse: text => finiteOrUndefined(Number.parseInt(text, 10)),
    format: String,
  });
  return {
    ...count,
    async increment() {
      const next = ((await count.read()) ?? 0) + 1;
      await count.write(next);
      return next;
    },
  };
}

export function parseRecord<Value extends object>(text: string) {
  const value = parseJson(text);
  return typeof value === 'object' && value !== null && !Array.isArray(value)
    ? (value as Value)
    : undefined;
}

function parseTexts(text: string) {
  const value = parseJson(text);
  return Array.isArray(value) ? value.filter(item => typeof item === 'string') : undefined;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const finiteOrUndefined = (value: number) => (Number.isFinite(value) ? value : undefined);
