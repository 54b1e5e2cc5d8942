import { File, Paths } from 'expo-file-system';

import { putFile } from './putFile';

test('a document with a blank in the name of its file is sent', async () => {
  const document = new File(Paths.cache, 'copy.05 Passport');
  document.write('the passport');
  // The `fetch` of expo 57 finds no such file on Android.
  const send = jest.spyOn(global, 'fetch').mockResolvedValue(new Response('', { status: 404 }));

  await putFile('https://storage/signed', document.uri, 'application/pdf');
  const body = send.mock.lastCall?.[1]?.body as ArrayBuffer;
  expect(Buffer.from(body).toString()).toBe('the passport');
});
