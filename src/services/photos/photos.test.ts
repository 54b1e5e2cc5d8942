import { Analytics } from '@/services/analytics';

import { compressImage, uploadReportPhoto } from '.';

const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
const fetchMock = jest.spyOn(globalThis, 'fetch');

const photo = new Uint8Array([137, 80, 78, 71]);

beforeEach(() => track.mockClear());

/** The phone's files and the storage answer as told. */
function answer(storageStatus: number) {
  fetchMock.mockImplementation(async address =>
    address === 'https://storage.example.com/signed'
      ? new Response(null, { status: storageStatus })
      : new Response(photo),
  );
}

function upload() {
  const confirmUploadMutation = { mutateAsync: jest.fn().mockResolvedValue({}) };
  const onError = jest.fn();
  const done = uploadReportPhoto({
    compressedPhotoURL: 'file:///photo.png',
    uploadURL: 'https://storage.example.com/signed',
    rentalId: 'R1',
    imageId: 'I1',
    category: 'hull',
    user: { phone: '+15550100', userToken: 'T' },
    language: 'de-AT',
    confirmUploadMutation,
    onError,
  });
  return { done, confirm: confirmUploadMutation.mutateAsync, onError };
}

test('a stored photo is confirmed', async () => {
  answer(200);
  const { done, confirm, onError } = upload();
  await done;

  expect(fetchMock).toHaveBeenLastCalledWith('https://storage.example.com/signed', {
    method: 'PUT',
    headers: { 'Content-Type': 'image/png' },
    body: expect.any(ArrayBuffer),
    signal: expect.anything(),
  });
  expect(confirm).toHaveBeenCalledWith({
    body: { rental_id: 'R1', category: 'hull', image_id: 'I1', note: '' },
    language: 'de-AT',
  });
  expect(onError).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalled();
});

test('a photo that storage refuses is reported once and not confirmed', async () => {
  answer(403);
  const { done, confirm, onError } = upload();
  await done;

  expect(confirm).not.toHaveBeenCalled();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(track.mock.calls).toEqual([
    [
      'Report Photo Upload Error',
      { phone: '+15550100', rentalId: 'R1', error: expect.stringContaining('403') },
    ],
  ]);
});

test('a photo that cannot be made smaller is used as it is', async () => {
  answer(200);
  expect(await compressImage('file:///photo.jpg', 'R1')).toBe('file:///photo.jpg');
  expect(track).toHaveBeenCalledWith(
    'End Rental Photo Compression',
    expect.objectContaining({
      rental_id: 'R1',
      original_size: 4,
      compressed_size: 0,
      result: expect.stringMatching(/^Error: ./),
    }),
  );
});
