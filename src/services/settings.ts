/**
 * What an operator sets when building the app, from the environment. The settings of the native projects are
 * in `app.config.ts`. Without API_URL the app talks to the sandbox platform on this machine; with it, every
 * other address that phones use and the services' keys must be set as well.
 *
 * Each `process.env.EXPO_PUBLIC_…` is written out: the bundler replaces only full names by values.
 */

type Rule = {
  /** Ends the sentence "EXPO_PUBLIC_… must be". */
  expected: string;
  isValid: (text: string) => boolean;
  /** Operators must set it, because the default only works with the sandbox. */
  isRequired?: boolean;
};

const origin: Rule = {
  expected: 'an https origin without a trailing slash, such as https://api.example.com',
  isValid: text => isSafeAddress(text) && new URL(text).origin === text,
  isRequired: true,
};
const address: Rule = {
  expected: 'an https address, such as https://example.com/page',
  isValid: isSafeAddress,
  isRequired: true,
};
const wholeNumber: Rule = { expected: 'a whole number', isValid: text => /^\d{1,15}$/.test(text) };
const baseAddress: Rule = {
  expected: 'an https address without a trailing slash, such as https://example.com/documents',
  isValid: text => isSafeAddress(text) && !text.endsWith('/'),
  isRequired: true,
};
const uuid: Rule = {
  expected: 'a UUID, such as 0b7c1c9e-3f52-4d0a-9a55-1f2e3d4c5b6a',
  isValid: text => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text),
};
const serviceKey: Rule = {
  expected: '32 lower-case hexadecimal digits',
  isValid: text => /^[\da-f]{32}$/.test(text),
  isRequired: true,
};

export function isSafeAddress(text: string) {
  // `URL` alone also takes "https:example.com" and "https://https://example.com".
  if (!/^https?:\/\/[^\s/:?#]+(:\d+)?([/?#]\S*)?$/.test(text)) return false;
  try {
    const { protocol, hostname } = new URL(text);
    return protocol === 'https:' || (protocol === 'http:' && hostname === 'localhost');
  } catch {
    return false;
  }
}

export const isForOperator = Boolean(process.env.EXPO_PUBLIC_API_URL);

/** True in Node, where the build checks the settings. The app itself does not, to start quickly. */
const isBuild = 'versions' in process;

/**
 * Returns the value set for this build, else the sandbox's. A malformed value stops the build. If API_URL is
 * set, a missing required value does too.
 */
function readSetting(name: string, value: string | undefined, sandboxValue: string, rule?: Rule) {
  const text = value || sandboxValue;
  if (!isBuild || !rule) return text;

  const isMissing = !value && isForOperator && rule.isRequired;
  if (isMissing || !rule.isValid(text)) {
    const found = isMissing ? 'missing' : `"${text}"`;
    throw new Error(`EXPO_PUBLIC_${name} must be ${rule.expected}; it is ${found}.`);
  }
  return text;
}

const sandboxPort = Number(
  readSetting('SANDBOX_PORT', process.env.EXPO_PUBLIC_SANDBOX_PORT, '4600', wholeNumber),
);
const sandboxUrl = `http://localhost:${sandboxPort}`;

const API_URL = readSetting('API_URL', process.env.EXPO_PUBLIC_API_URL, sandboxUrl, origin);
const restAUrl = readSetting(
  'REST_A_URL',
  process.env.EXPO_PUBLIC_REST_A_URL,
  `http://localhost:${sandboxPort + 1}`,
  origin,
);
const restBUrl = readSetting(
  'REST_B_URL',
  process.env.EXPO_PUBLIC_REST_B_URL,
  `http://localhost:${sandboxPort + 2}`,
  origin,
);

const sandboxCaptchaUrl = `${sandboxUrl}/captcha`;
/** Its domain must be registered for CAPTCHA_SITE_KEY, or nobody can sign in. */
const CAPTCHA_BASE_URL = readSetting(
  'CAPTCHA_BASE_URL',
  process.env.EXPO_PUBLIC_CAPTCHA_BASE_URL,
  sandboxCaptchaUrl,
  address,
);

const eBikeSystemGid = readSetting(
  'E_BIKE_SYSTEM_GID',
  process.env.EXPO_PUBLIC_E_BIKE_SYSTEM_GID,
  '5a0d1b0c-7e57-4c0d-8e00-000000000002',
  uuid,
);

export const settings = {
  /** The app backend: remote procedures, positions and the card endpoints. */
  API_URL,
  /** The platform's two older REST APIs. */
  REST_A: { baseUserUrl: `${restAUrl}/user/v5`, baseUrlV6: `${restAUrl}/v6` },
  REST_B: { baseUserUrl: `${restBUrl}/user/v5`, baseUrlV7: `${restBUrl}/v7` },

  PARTNER_ID: Number(
    readSetting('PARTNER_ID', process.env.EXPO_PUBLIC_PARTNER_ID, '0', wholeNumber),
  ),
  VELKARO_VEXO_PARTNER_ID: Number(
    readSetting(
      'VELKARO_VEXO_PARTNER_ID',
      process.env.EXPO_PUBLIC_VELKARO_VEXO_PARTNER_ID,
      '0',
      wholeNumber,
    ),
  ),
  /** Empty for the platform's own app: requests then name no partner. */
  PARTNER_GID: readSetting('PARTNER_GID', process.env.EXPO_PUBLIC_PARTNER_GID, ''),
  /** The id of vexo, the membership that holds in all systems. */
  VEXO_ID: readSetting(
    'VEXO_ID',
    process.env.EXPO_PUBLIC_VEXO_ID,
    '5a0d1b0c-7e57-4c0d-8e00-000000000001',
    { ...uuid, isRequired: true },
  ),

  /** The API key of a Bugsnag project. */
  CRASH_REPORTER_API_KEY: readSetting(
    'CRASH_REPORTER_API_KEY',
    process.env.EXPO_PUBLIC_CRASH_REPORTER_API_KEY,
    // Not all digits: Android would read the key as a number and crash the app at its start.
    'a'.repeat(32),
    serviceKey,
  ),
  /** Where crash reports are sent: to Bugsnag, or to a server of the operator's own. */
  CRASH_REPORTER_URL: readSetting(
    'CRASH_REPORTER_URL',
    process.env.EXPO_PUBLIC_CRASH_REPORTER_URL,
    `${sandboxUrl}/crashes`,
    address,
  ),
  /** The token of a Mixpanel project. */
  ANALYTICS_TOKEN: readSetting(
    'ANALYTICS_TOKEN',
    process.env.EXPO_PUBLIC_ANALYTICS_TOKEN,
    '0'.repeat(32),
    serviceKey,
  ),
  /** Where a browser posts analytics events. Phones send theirs to Mixpanel's servers in the USA. */
  ANALYTICS_URL: readSetting(
    'ANALYTICS_URL',
    process.env.EXPO_PUBLIC_ANALYTICS_URL,
    `${sandboxUrl}/analytics`,
    { ...address, isRequired: false },
  ),

  /** A site key of reCAPTCHA Enterprise, of the kind that shows no checkbox. */
  CAPTCHA_SITE_KEY: readSetting(
    'CAPTCHA_SITE_KEY',
    process.env.EXPO_PUBLIC_CAPTCHA_SITE_KEY,
    'sandbox'.padEnd(40, '0'),
    {
      expected: '40 letters, digits, dashes or underscores',
      isValid: text => /^[\w-]{40}$/.test(text),
      isRequired: true,
    },
  ),
  CAPTCHA_BASE_URL,
  /** The sandbox's captcha page gives everybody a token, without reCAPTCHA behind it. */
  IS_SANDBOX_CAPTCHA: CAPTCHA_BASE_URL === sandboxCaptchaUrl,

  /** The publishable key of a Stripe account. */
  CARD_PUBLISHABLE_KEY: readSetting(
    'CARD_PUBLISHABLE_KEY',
    process.env.EXPO_PUBLIC_CARD_PUBLISHABLE_KEY,
    `pk_test_${'sandbox'.padEnd(24, '0')}`,
    {
      expected: 'a publishable key: pk_live_ or pk_test_ and at least 24 letters and digits',
      isValid: text => /^pk_(live|test)_[\da-z]{24,}$/i.test(text),
      isRequired: true,
    },
  ),
  /** The Apple Pay merchant, if there is one: an iPhone build that names an unknown merchant is refused. */
  WALLET_MERCHANT_ID: readSetting(
    'WALLET_MERCHANT_ID',
    process.env.EXPO_PUBLIC_WALLET_MERCHANT_ID,
    '',
    {
      expected: 'a reverse-domain name, such as merchant.com.example',
      isValid: text => !text || /^[\w-]+(\.[\w-]+)+$/.test(text),
    },
  ),
  MERCHANT_DISPLAY_NAME: 'Velkaro',

  SUPPORT_CHAT_URL: readSetting(
    'SUPPORT_CHAT_URL',
    process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL,
    `${sandboxUrl}/support-chat`,
    address,
  ),
  /** Error messages ask riders to write to this address. */
  SUPPORT_EMAIL: readSetting(
    'SUPPORT_EMAIL',
    process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
    'support@velkaro.example',
    {
      expected: 'an e-mail address',
      isValid: text => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text),
      isRequired: true,
    },
  ),
  /** A page that redirects iPhones to the App Store and Android phones to Google Play. */
  UPDATE_STORE_URL: readSetting(
    'UPDATE_STORE_URL',
    process.env.EXPO_PUBLIC_UPDATE_STORE_URL,
    `${sandboxUrl}/store/update`,
    address,
  ),
  REVIEW_STORE_URL: readSetting(
    'REVIEW_STORE_URL',
    process.env.EXPO_PUBLIC_REVIEW_STORE_URL,
    `${sandboxUrl}/store/review`,
    address,
  ),
  /** What stands between `https://` and the unit's code in the link of a QR code. */
  QR_LINK_PREFIX: readSetting(
    'QR_LINK_PREFIX',
    process.env.EXPO_PUBLIC_QR_LINK_PREFIX,
    `localhost:${sandboxPort}/?`,
    {
      expected: 'a host followed by "/?"',
      isValid: text => /^[\w.:-]+\/\?$/.test(text),
      isRequired: true,
    },
  ),
  DOCUMENT_STORAGE_URL: readSetting(
    'DOCUMENT_STORAGE_URL',
    process.env.EXPO_PUBLIC_DOCUMENT_STORAGE_URL,
    `http://localhost:${sandboxPort + 1}/storage/documents`,
    baseAddress,
  ),
  TUTORIAL_VIDEO_URL: readSetting(
    'TUTORIAL_VIDEO_URL',
    process.env.EXPO_PUBLIC_TUTORIAL_VIDEO_URL,
    `${sandboxUrl}/videos/tutorial.mp4`,
    address,
  ),
  /** The map's images in a browser; phones have a native map. */
  MAP_TILES_URL: readSetting(
    'MAP_TILES_URL',
    process.env.EXPO_PUBLIC_MAP_TILES_URL,
    `${sandboxUrl}/map/{z}/{x}/{y}.svg`,
    {
      expected: 'the address of map tiles, such as https://tiles.example.com/{z}/{x}/{y}.png',
      isValid: text => isSafeAddress(text) && /{z}.*{x}.*{y}/.test(text),
    },
  ),
  /** The copyright notice that the provider of the map tiles asks for. */
  MAP_ATTRIBUTION: readSetting('MAP_ATTRIBUTION', process.env.EXPO_PUBLIC_MAP_ATTRIBUTION, ''),
  /** Special map markers, by the system's gid. */
  SYSTEM_MARKERS: { [eBikeSystemGid]: 'e-bike' } as Readonly<Record<string, 'e-bike' | undefined>>,
};
