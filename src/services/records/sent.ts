/**
 * What a server sends. Any field may be missing or null, and both mean "no value"; only those
 * named in `Always` can be relied on.
 *
 * Unless a field says otherwise, durations are seconds, instants are ISO 8601 text, coordinates
 * are degrees, percentages are plain numbers (15 is 15 %) and money is in cents.
 */
export type Sent<Fields, Always extends keyof Fields = never> = [Always] extends [never]
  ? { [Name in keyof Fields]?: Fields[Name] | null }
  : Pick<Fields, Always> & Sent<Omit<Fields, Always>>;

/** An id of the platform's older numbering. It is handed on exactly as it came. */
export type LegacyId = number | string;

export type LatLng = { latitude: number; longitude: number };
