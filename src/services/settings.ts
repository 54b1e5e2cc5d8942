/**
 * Everything an operator sets when building the app, from the environment. Without API_URL the app
 * talks to the sandbox platform on this machine; with it, every other address that phones use and the
 * services' keys must be set as well.
 *
 * Each variable is read by its full name: the bundler puts the value in its place.
 */

type Rule = {
  form: string;
  holds: (text: string) => boolean;
  /** With the sandbox's a real service refuses everything, often without anybody noticing. */
  isKey?: true;
  /** Phones go without it. */
  isForBrowser?: true;
};

const origin: Rule = {
  form: 'an https origin without a trailing slash, such as https://api.example.com',
  holds: text => isSafeAddress(text) && new URL(text).origin === text,
};
const address: Rule = {
  form: 'an https address, such as https://example.com/page',
  holds: isSafeAddress,
};
const wholeNumber: Rule = { form: 'a whole number', holds: text => /^\d{1,15}$/.test(text) };
const folder: Rule = {
  form: 'an https address without a trailing slash, such as https://example.com/documents',
  holds: text => isSafeAddress(text) && !text.endsWith('/'),
};
const uuid: Rule = {
  form: 'a UUID, such as 0b7c1c9e-3f52-4d0a-9a55-1f2e3d4c5b6a',
  holds: text => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text),
};
const serviceKey: Rule = {
  form: '32 lower-case hexadecimal digits',
  holds: text => /^[\da-f]{32}$/.test(text),
  isKey: true,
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

/** The build runs in Node. What it has checked need not be read again at every start of the app. */
const isBuild = 'versions' in process;

/**
 * The value set for this build, or the sandbox's. A malformed one stops the build, and so does a
 * missing address or key beside an operator's API_URL: riders' data would go to the phone's own
 * localhost, or nowhere.
 */
function setting(name: string, value: string | undefined, sandboxValue: string, rule?: Rule) {
  const text = value || sandboxValue;
  if (!isBuild || !rule) return text;

  const isNeeded = rule.isKey || (sandboxValue.includes('localhost') && !rule.isForBrowser);
  const isForgotten = !value && isForOperator && isNeeded;
  if (isForgotten || !rule.holds(text)) {
    const found = isForgotten ? 'missing' : `"${text}"`;
    throw new Error(`EXPO_PUBLIC_${name} must be ${rule.form}; it is ${found}.`);
  }
  return text;
}

const sandboxPort = Number(
  setting('SANDBOX_PORT', process.env.EXPO_PUBLIC_SANDBOX_PORT, '4600', wholeNumber),
);
const sandbox = `http://localhost:${sandboxPort}`;

const API_URL = setting('API_URL', process.env.EXPO_PUBLIC_API_URL, sandbox, origin);
const restA = setting(
  'REST_A_URL',
  process.env.EXPO_PUBLIC_REST_A_URL,
  `http://localhost:${sandboxPort + 1}`,
  origin,
);
const restB = setting(
  'REST_B_URL',
  process.env.EXPO_PUBLIC_REST_B_URL,
  `http://localhost:${sandboxPort + 2}`,
  origin,
);

const sandboxCaptcha = `${sandbox}/captcha`;
/** Of a domain that the site key is registered for, or nobody can sign in. */
const CAPTCHA_BASE_URL = setting(
  'CAPTCHA_BASE_URL',
  process.env.EXPO_PUBLIC_CAPTCHA_BASE_URL,
  sandboxCaptcha,
  address,
);

export const settings = {
  /** The app backend: remote procedures, positions and the card endpoints. */
  API_URL,
  REST_A: { baseUserUrl: `${restA}/user/v5`, baseUrlV6: `${restA}/v6` },
  REST_B: { baseUserUrl: `${restB}/user/v5`, baseUrlV7: `${restB}/v7` },

  PARTNER_ID: Number(setting('PARTNER_ID', process.env.EXPO_PUBLIC_PARTNER_ID, '0', wholeNumber)),
  VELKARO_VEXO_PARTNER_ID: Number(
    setting(
      'VELKARO_VEXO_PARTNER_ID',
      process.env.EXPO_PUBLIC_VELKARO_VEXO_PARTNER_ID,
      '0',
      wholeNumber,
    ),
  ),
  /** Empty for the platform's own app: requests then name no partner. */
  PARTNER_GID: setting('PARTNER_GID', process.env.EXPO_PUBLIC_PARTNER_GID, ''),
  /** The membership that holds across all systems of the network. */
  VEXO_ID: setting(
    'VEXO_ID',
    process.env.EXPO_PUBLIC_VEXO_ID,
    '5a0d1b0c-7e57-4c0d-8e00-000000000001',
    { ...uuid, isKey: true },
  ),

  /** Of a Bugsnag project. */
  CRASH_REPORTER_API_KEY: setting(
    'CRASH_REPORTER_API_KEY',
    process.env.EXPO_PUBLIC_CRASH_REPORTER_API_KEY,
    // Android takes a key without a letter for a number, and ends the app as it starts.
    'a'.repeat(32),
    serviceKey,
  ),
  /** Where crashes are reported: the service's own address for reports, or the operator's. */
  CRASH_REPORTER_URL: setting(
    'CRASH_REPORTER_URL',
    process.env.EXPO_PUBLIC_CRASH_REPORTER_URL,
    `${sandbox}/crashes`,
    address,
  ),
  /** Of a Mixpanel project. */
  ANALYTICS_TOKEN: setting(
    'ANALYTICS_TOKEN',
    process.env.EXPO_PUBLIC_ANALYTICS_TOKEN,
    '0'.repeat(32),
    serviceKey,
  ),
  /** Where a browser posts its events. Phones send theirs to the service's servers in the USA. */
  ANALYTICS_URL: setting(
    'ANALYTICS_URL',
    process.env.EXPO_PUBLIC_ANALYTICS_URL,
    `${sandbox}/analytics`,
    { ...address, isForBrowser: true },
  ),

  /** Of reCAPTCHA Enterprise, in its invisible form. */
  CAPTCHA_SITE_KEY: setting(
    'CAPTCHA_SITE_KEY',
    process.env.EXPO_PUBLIC_CAPTCHA_SITE_KEY,
    'sandbox'.padEnd(40, '0'),
    {
      form: '40 letters, digits, dashes or underscores',
      holds: text => /^[\w-]{40}$/.test(text),
      isKey: true,
    },
  ),
  CAPTCHA_BASE_URL,
  /** It has no real service behind it, and gives a token to whoever asks. */
  IS_SANDBOX_CAPTCHA: CAPTCHA_BASE_URL === sandboxCaptcha,

  /** Of a Stripe account. */
  CARD_PUBLISHABLE_KEY: setting(
    'CARD_PUBLISHABLE_KEY',
    process.env.EXPO_PUBLIC_CARD_PUBLISHABLE_KEY,
    `pk_test_${'sandbox'.padEnd(24, '0')}`,
    {
      form: 'a publishable key: pk_live_ or pk_test_ and at least 24 letters and digits',
      holds: text => /^pk_(live|test)_[\da-z]{24,}$/i.test(text),
      isKey: true,
    },
  ),
  /** Empty without an Apple Pay merchant: an iPhone build that names an unknown one is refused. */
  WALLET_MERCHANT_ID: setting(
    'WALLET_MERCHANT_ID',
    process.env.EXPO_PUBLIC_WALLET_MERCHANT_ID,
    '',
    {
      form: 'a reverse-domain name, such as merchant.com.example',
      holds: text => !text || /^[\w-]+(\.[\w-]+)+$/.test(text),
    },
  ),
  MERCHANT_DISPLAY_NAME: 'Velkaro',

  SUPPORT_CHAT_URL: setting(
    'SUPPORT_CHAT_URL',
    process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL,
    `${sandbox}/support-chat`,
    address,
  ),
  /** A page that leads iPhones to the one store and Android phones to the other. */
  UPDATE_STORE_URL: setting(
    'UPDATE_STORE_URL',
    process.env.EXPO_PUBLIC_UPDATE_STORE_URL,
    `${sandbox}/store/update`,
    address,
  ),
  REVIEW_STORE_URL: setting(
    'REVIEW_STORE_URL',
    process.env.EXPO_PUBLIC_REVIEW_STORE_URL,
    `${sandbox}/store/review`,
    address,
  ),
  /** A scanned text that holds this is a link; the unit's code follows it. */
  QR_LINK_PREFIX: setting(
    'QR_LINK_PREFIX',
    process.env.EXPO_PUBLIC_QR_LINK_PREFIX,
    `localhost:${sandboxPort}/?`,
    { form: 'a host followed by "/?"', holds: text => /^[\w.:-]+\/\?$/.test(text) },
  ),
  DOCUMENT_STORAGE_URL: setting(
    'DOCUMENT_STORAGE_URL',
    process.env.EXPO_PUBLIC_DOCUMENT_STORAGE_URL,
    `http://localhost:${sandboxPort + 1}/storage/documents`,
    folder,
  ),
  TUTORIAL_VIDEO_URL: setting(
    'TUTORIAL_VIDEO_URL',
    process.env.EXPO_PUBLIC_TUTORIAL_VIDEO_URL,
    `${sandbox}/videos/tutorial.mp4`,
    address,
  ),
  /** The map's ground in a browser; phones have maps of their own. */
  MAP_TILES_URL: setting(
    'MAP_TILES_URL',
    process.env.EXPO_PUBLIC_MAP_TILES_URL,
    `${sandbox}/map/{z}/{x}/{y}.svg`,
    {
      form: 'the address of map tiles, such as https://tiles.example.com/{z}/{x}/{y}.png',
      holds: text => isSafeAddress(text) && /{z}.*{x}.*{y}/.test(text),
      isForBrowser: true,
    },
  ),
  /** The credit that the tiles' maker asks for. */
  MAP_ATTRIBUTION: setting('MAP_ATTRIBUTION', process.env.EXPO_PUBLIC_MAP_ATTRIBUTION, ''),
  /** Systems whose map markers have a kind of their own: system gid to marker kind. */
  SYSTEM_MARKERS: {
    [setting(
      'E_BIKE_SYSTEM_GID',
      process.env.EXPO_PUBLIC_E_BIKE_SYSTEM_GID,
      '5a0d1b0c-7e57-4c0d-8e00-000000000002',
      uuid,
    )]: 'e-bike',
  } as Readonly<Record<string, 'e-bike' | undefined>>,
};
