/**
 * A record that a server sends. Any field may be missing or null, and both mean "no value"; only the
 * fields named in `Always` are always there.
 *
 * Unless a field says otherwise, durations are seconds, instants are ISO 8601 text, coordinates
 * are degrees, percentages are plain numbers (15 is 15 %) and money is in cents.
 */
export type FromServer<Fields, Always extends keyof Fields = never> = [Always] extends [never]
  ? { [Name in keyof Fields]?: Fields[Name] | null }
  : Pick<Fields, Always> & FromServer<Omit<Fields, Always>>;

/** An id of the platform's older numbering. Send it back as it came: as a number or as a text. */
export type LegacyId = number | string;

export type LatLng = { latitude: number; longitude: number };
