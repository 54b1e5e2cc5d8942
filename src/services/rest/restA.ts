import { settings } from '@/services/settings';

import { jsonOptions } from './jsonOptions';

export const { baseUserUrl, baseUrlV6 } = settings.REST_A;

/** The query string of a URL. Parameters without a value are left out. */
export function createQueryParameters(
  params: Record<string, string | number | boolean | null | undefined>,
) {
  return Object.entries(params)
    .flatMap(([name, value]) =>
      value === null || value === undefined
        ? []
        : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
    )
    .join('&');
}

export function fetchOptionsV2(
  phone: string,
  token: string,
  method?: Parameters<typeof jsonOptions>[2],
  body?: object,
  system?: string,
  language?: string,
) {
  const options = jsonOptions(phone, token, method, body);
  options.headers['Accept-Language'] = language || 'en';
  if (system) options.headers.system = system;
  return options;
}
