const site = 'https://velkaro.example';
/** The variables that every build for an operator must set. */
const needed = {
  API_URL: site,
  REST_A_URL: site,
  REST_B_URL: site,
  CRASH_REPORTER_URL: site,
  CAPTCHA_BASE_URL: site,
  SUPPORT_CHAT_URL: site,
  SUPPORT_EMAIL: 'help@velkaro.example',
  UPDATE_STORE_URL: site,
  REVIEW_STORE_URL: site,
  QR_LINK_PREFIX: 'velkaro.example/?',
  DOCUMENT_STORAGE_URL: site,
  TUTORIAL_VIDEO_URL: site,
  CRASH_REPORTER_API_KEY: 'b'.repeat(32),
  ANALYTICS_TOKEN: 'c'.repeat(32),
  CAPTCHA_SITE_KEY: 'd'.repeat(40),
  CARD_PUBLISHABLE_KEY: `pk_live_${'e'.repeat(24)}`,
  VEXO_ID: '0b7c1c9e-3f52-4d0a-9a55-1f2e3d4c5b6a',
};
const forBrowsers = { ANALYTICS_URL: site, MAP_TILES_URL: `${site}/{z}/{x}/{y}.png` };

const environment = process.env;
afterEach(() => {
  process.env = environment;
});

function build(variables: Record<string, string>) {
  const own = Object.entries(variables).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]);
  process.env = { ...environment, ...Object.fromEntries(own) };
  jest.resetModules();
  return (require('./settings') as { settings: object }).settings;
}

test('a build with an API_URL must set every other address and key, too', () => {
  expect(JSON.stringify(build({ ...needed, ...forBrowsers }))).not.toContain('localhost');
  for (const name of Object.keys(needed).slice(1)) {
    expect(() => build({ ...needed, [name]: '' })).toThrow(`EXPO_PUBLIC_${name} must be`);
  }
});

test.each([
  'velkaro.example',
  'http://velkaro.example',
  'https:velkaro.example',
  'https://https://velkaro.example',
])('a build refuses the address "%s"', UPDATE_STORE_URL => {
  expect(() => build({ ...needed, UPDATE_STORE_URL })).toThrow('UPDATE_STORE_URL must be');
});
