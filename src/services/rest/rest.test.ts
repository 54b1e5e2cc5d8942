import { settings } from '@/services/settings';

import {
  checkReturnLocation,
  getSetupIntent,
  getStations,
  getUserInfo,
  registerDevice,
  uploadDocumentsAction,
  uploadPhoto,
} from '.';
import { createQueryParameters, fetchOptionsV2 } from './restA';

jest.mock('@/localisation', () => ({ i18n: { language: 'fr-FR' } }));
const mockTrack = jest.fn();
jest.mock('@/services/analytics/Analytics', () => ({
  Analytics: { track: (...event: unknown[]) => mockTrack(...event) },
}));

const { REST_A, REST_B, DOCUMENT_STORAGE_URL } = settings;
const phone = '5550100';
const token = 'secret';
const basic = { Authorization: 'Basic NTU1MDEwMDpzZWNyZXQ=' };
const here = { latitude: -1.5, longitude: 0 };

const send = jest.fn<Promise<Response>, [address: string, options?: RequestInit]>();
beforeEach(() => {
  send.mockReset();
  global.fetch = send as unknown as typeof fetch;
});

function answer(body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  send.mockImplementationOnce(() => Promise.resolve(new Response(text, { status })));
}

test('query parameters are escaped, and those without a value are left out', () => {
  const parameters = { q: 'a&b=c d', none: null, missing: undefined, zero: 0, 'ö/': "it's" };
  expect(createQueryParameters(parameters)).toBe("q=a%26b%3Dc%20d&zero=0&%C3%B6%2F=it's");
  expect(createQueryParameters({})).toBe('');
});

test('only a request that sends something names its content type', () => {
  const Accept = 'application/json';
  expect(fetchOptionsV2(phone, token)).toEqual({
    method: 'GET',
    headers: { Accept, 'Accept-Language': 'en', ...basic },
  });
  expect(fetchOptionsV2(phone, token, 'POST', { a: 1 }, 'S1', 'de-AT')).toEqual({
    method: 'POST',
    headers: {
      Accept,
      'Accept-Language': 'de-AT',
      'Content-Type': 'application/json',
      system: 'S1',
      ...basic,
    },
    body: '{"a":1}',
  });
});

const rider = { id: 'U1' };
const intent = { client_secret: 'cs', customer: 'cus' };
const stations = { message: [{ gid: 'S1' }] };
const device = { deviceType: 1, deviceToken: 'push', whiteLabelId: 0 } as const;

test.each([
  { call: () => getUserInfo(phone, token), body: { message: rider }, gives: rider },
  { call: () => getUserInfo(phone, token), body: { message: 'Blocked' }, fails: 'Blocked' },
  { call: () => getUserInfo(phone, token), body: { message: rider }, status: 500, fails: /500/ },
  { call: () => getUserInfo(phone, token), body: {}, gives: {} },
  { call: () => registerDevice(phone, token, device), body: 'ok', status: 204, gives: undefined },
  {
    call: () => registerDevice(phone, token, device),
    body: 'no',
    status: 500,
    fails: 'Failed to update device token',
  },
  {
    call: () => getSetupIntent(phone, token),
    body: { status: 200, message: intent },
    gives: intent,
  },
  {
    call: () => getSetupIntent(phone, token),
    body: { status: 400, message: 'No' },
    gives: undefined,
  },
  { call: () => getStations(phone, token), body: stations, gives: stations },
  {
    call: () => getStations(phone, token),
    body: { message: 'Shut' },
    status: 403,
    fails: 'Error: Shut',
  },
  {
    call: () => checkReturnLocation(phone, token, 'R1', here, 'fr-FR'),
    body: { error_message: 'Too far' },
    gives: { error_message: 'Too far' },
  },
  {
    call: () => checkReturnLocation(phone, token, 'R1', here, 'fr-FR'),
    body: { error_description: 'No such rental' },
    status: 404,
    fails: /^No such rental$/,
  },
])('$call with $status $body', async ({ call, body, status = 200, gives, fails }) => {
  if (status === 204) send.mockResolvedValueOnce(new Response(null, { status }));
  else answer(body, status);

  if (fails) await expect(call()).rejects.toThrow(fails);
  else expect(await call()).toEqual(gives);
});

test('REST_A and REST_B have their own hosts, and only REST_A is sent the language', async () => {
  answer({});
  answer(stations);
  await checkReturnLocation(phone, token, '../R1', here, 'fr-FR');
  await getStations(phone, token);

  const headers = { Accept: 'application/json', ...basic };
  const signal = expect.anything() as AbortSignal;
  expect(send.mock.calls).toEqual([
    [
      `${REST_A.baseUrlV6}/rental/..%2FR1/location-check?latitude=-1.5&longitude=0`,
      { method: 'GET', headers: { ...headers, 'Accept-Language': 'fr-FR' }, signal },
    ],
    [`${REST_B.baseUserUrl}/station/userstations/`, { method: 'GET', headers, signal }],
  ]);
  expect(mockTrack).toHaveBeenCalledWith(
    'Location Check Result',
    expect.objectContaining({ rental_id: '../R1', status: 200 }),
  );
});

test.each([
  { when: 'storage refuses it', file: 200, storage: 403, error: 'Upload failed: 403' },
  { when: 'its file is gone', file: 404, storage: 200, error: 'The file to upload cannot be read' },
])('a photo counts as failed when $when', async ({ file, storage, error }) => {
  answer('PNG', file);
  answer('', storage);
  await expect(uploadPhoto('https://storage/signed', 'file:///photo.png')).rejects.toThrow(error);
});

test('documents with the same file name do not overwrite each other, and stay in their folder', async () => {
  const names = ['my id.pdf', 'my id.pdf', '../my id.pdf', '..'];
  for (const name of names) {
    answer({ message: { url: `https://storage/signed` } });
    answer(`bytes of ${name}`);
    answer('');
  }
  answer('');

  const user = { phone, userToken: token, metadata: { id: 'U1' } };
  const documents = names.map((fileName, index) => ({
    uri: `file:///${index}`,
    fileName,
    documentName: `Document ${index}`,
    type: 'application/pdf',
  }));
  await uploadDocumentsAction(user, 'UM1', documents);

  const folder = `${DOCUMENT_STORAGE_URL}/images/memberships/U1/UM1`;
  const [address, options] = send.mock.lastCall ?? [];
  expect(address).toBe(`${REST_A.baseUrlV6}/membership/user/UM1/documents`);
  expect(JSON.parse(options?.body as string)).toEqual({
    documents_url: [
      { url: `${folder}/my%20id.pdf`, name: 'Document 0' },
      { url: `${folder}/my%20id-2.pdf`, name: 'Document 1' },
      { url: `${folder}/..my%20id.pdf`, name: 'Document 2' },
      { url: `${folder}/document`, name: 'Document 3' },
    ],
  });
  const [, firstUpload] = send.mock.calls[2] ?? [];
  expect(firstUpload?.headers).toEqual({ 'Content-Type': 'application/pdf' });
  expect(Buffer.from(firstUpload?.body as ArrayBuffer).toString()).toBe('bytes of my id.pdf');
  const [, secondUrlRequest] = send.mock.calls[3] ?? [];
  expect(secondUrlRequest?.body).toContain('images/memberships/U1/UM1/my id-2.pdf');
});

test('the first document that storage refuses ends the upload', async () => {
  answer({ message: { url: 'https://storage/signed' } });
  answer('bytes');
  answer('', 500);
  const user = { phone, userToken: token, metadata: { id: 'U1' } };
  const document = { uri: 'file:///a', fileName: 'a', documentName: 'A', type: 'image/png' };

  await expect(uploadDocumentsAction(user, 'UM1', [document, document])).rejects.toThrow(
    'Error while uploading images',
  );
  expect(send).toHaveBeenCalledTimes(3);
});
