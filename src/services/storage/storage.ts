import AsyncStorage from '@react-native-async-storage/async-storage';

/** One key of the phone's store. All three operations reject when the store itself fails. */
export type Stored<Value> = {
  /** Undefined when nothing is stored, or only a text that makes no sense. */
  read(): Promise<Value | undefined>;
  write(value: Value): Promise<void>;
  remove(): Promise<void>;
};

type Form<Value> = { parse: (text: string) => Value | undefined; format: (value: Value) => string };

export function stored<Value>(key: string, { parse, format }: Form<Value>): Stored<Value> {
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

/** A mark that is either set or absent. */
export const storedFlag = (key: string, mark = 'true') =>
  stored<true>(key, { parse: text => text === mark || undefined, format: () => mark });

export const storedRecord = <Value extends object>(key: string) =>
  stored<Value>(key, { parse: parseRecord<Value>, format: value => JSON.stringify(value) });

/** A moment in milliseconds since the epoch, stored as these or as an ISO text. */
export const storedTime = (key: string, form: 'milliseconds' | 'ISO') =>
  stored<number>(key, {
    parse: text => finite(form === 'ISO' ? Date.parse(text) : Number.parseInt(text, 10)),
    format: time => (form === 'ISO' ? new Date(time).toISOString() : String(time)),
  });

/** A list that holds each text once. */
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
    parse: text => finite(Number.parseInt(text, 10)),
    format: String,
  });
  return {
    ...count,
    /** Adds one and answers the new count. */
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

const finite = (value: number) => (Number.isFinite(value) ? value : undefined);
