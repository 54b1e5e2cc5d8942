/** The path that a tap on a push message opens, if any. Its fields may be missing or malformed. */
export function getPushTarget({ payload, route }: Record<string, unknown>): string | undefined {
  const { aps, data } = recordFrom(payload);
  const { id } = recordFrom(recordFrom(data).rental);

  if (recordFrom(aps).category === 'rental_end_by' && id && typeof id === 'string') {
    return `/rentalDetails/active/${encodeURIComponent(id)}?fromNotification=true`;
  }
  return typeof route === 'string' && isInAppPath(route) ? route : undefined;
}

/** Reads an object, which some messages carry as JSON text. */
function recordFrom(value: unknown): Record<string, unknown> {
  if (typeof value === 'string') {
    try {
      return recordFrom(JSON.parse(value));
    } catch {
      return {};
    }
  }
  return typeof value === 'object' && value !== null ? { ...value } : {};
}

/** A message must not make the phone open another app or a web page. */
const isInAppPath = (route: string) => /^(\/$|\/?[\w([])/.test(route) && !/^[\w+.-]+:/.test(route);
