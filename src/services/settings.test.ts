const site = 'https://velkaro.example';
const addresses = {
  API_URL: site,
  REST_A_URL: site,
  REST_B_URL: site,
  CRASH_REPORTER_URL: site,
  ANALYTICS_URL: site,
  CAPTCHA_BASE_URL: site,
  SUPPORT_CHAT_URL: site,
  UPDATE_STORE_URL: site,
  REVIEW_STORE_URL: site,
  QR_LINK_PREFIX: 'velkaro.example/?',
  DOCUMENT_STORAGE_URL: site,
  TUTORIAL_VIDEO_URL: site,
  MAP_TILES_URL: `${site}/{z}/{x}/{y}.png`,
};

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

test('beside a server of its own a build takes no address of the sandbox', () => {
  expect(JSON.stringify(build(addresses))).not.toContain('localhost');
  for (const name of Object.keys(addresses).slice(1)) {
    expect(() => build({ ...addresses, [name]: '' })).toThrow(`EXPO_PUBLIC_${name} must be`);
  }
});
