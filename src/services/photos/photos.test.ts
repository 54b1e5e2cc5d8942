import { ImageManipulator } from 'expo-image-manipulator';

import { Analytics } from '@/services/analytics';

import { compressImage } from './compressImage';
import { createPhotoUploader } from './photoUploader';

const track = jest.spyOn(Analytics, 'track').mockResolvedValue();
const fetchMock = jest.spyOn(globalThis, 'fetch');

const address = 'https://storage.example.com/signed';
const signed = { upload_url: address, image_id: 'I1' };
const hull = { rentalId: 'R1', uri: 'file:///photo.png', category: 'hull_photo_start' };

/** The server's three answers, and the storage that answers with this status. */
function storeWith({ place = signed as object, status = 200, confirmation = Promise.resolve({}) }) {
  track.mockClear();
  fetchMock.mockImplementation(async file =>
    file === address ? new Response(null, { status }) : new Response(new Uint8Array([137, 80])),
  );
  const answering = (answer: unknown) => ({ mutate: jest.fn().mockReturnValue(answer) });
  const procedures = {
    getEndRentalImageUploadUrlV2: answering(Promise.resolve({ data: place })),
    confirmDataImage: answering(confirmation),
    confirmEndRentalImageUpload: answering(Promise.resolve({ data: { image_url: 'kept' } })),
  };
  return { photos: createPhotoUploader(procedures, '+15550100'), procedures };
}

test('a report photo is uploaded and confirmed, which gives its link', async () => {
  const confirmation = Promise.resolve({ data: [{ link: 'kept' }] });
  const { photos, procedures } = storeWith({ confirmation });

  expect(await photos.upload({ ...hull, note: 'A scratch' })).toEqual({
    arrived: true,
    link: 'kept',
  });
  expect(fetchMock).toHaveBeenLastCalledWith(address, {
    method: 'PUT',
    headers: { 'Content-Type': 'image/png' },
    body: expect.any(ArrayBuffer),
    signal: expect.anything(),
  });
  expect(procedures.confirmDataImage.mutate).toHaveBeenCalledWith({
    body: {
      rental_id: 'R1',
      category: 'hull_photo_start',
      image_id: 'I1',
      note: 'A scratch',
    },
    language: 'en-US',
  });
});

test('the confirmation of a return photo says how the unit looks', async () => {
  const { photos, procedures } = storeWith({});
  const condition = { tag: 'cosmetic_damage', note: '' };
  const photo = await photos.upload({ rentalId: 'R1', uri: hull.uri, condition });

  expect(photo).toEqual({ arrived: true, link: 'kept' });
  expect(procedures.getEndRentalImageUploadUrlV2.mutate).toHaveBeenCalledWith({
    rental_id: 'R1',
    language: 'en-US',
  });
  expect(procedures.confirmEndRentalImageUpload.mutate).toHaveBeenCalledWith({
    rental_id: 'R1',
    erp_tag: 'cosmetic_damage',
    language: 'en-US',
  });
});

test.each([
  { when: 'there is no upload URL', answers: { place: {} }, why: 'no upload URL', reports: 0 },
  { when: 'storage refuses', answers: { status: 403 }, why: 'not sent', reports: 1 },
])('when $when, nothing is confirmed', async ({ answers, why, reports }) => {
  const { photos, procedures } = storeWith(answers);
  expect(await photos.upload(hull)).toMatchObject({ arrived: false, why });
  expect(procedures.confirmDataImage.mutate).not.toHaveBeenCalled();
  expect(lostPhotos()).toHaveLength(reports);
});

test('a photo whose confirmation is refused counts as not uploaded', async () => {
  const { photos } = storeWith({ confirmation: Promise.reject(new Error('Too late')) });
  expect(await photos.upload(hull)).toMatchObject({ arrived: false, why: 'not confirmed' });
  expect(lostPhotos()).toEqual([
    ['Report Photo Upload Error', { phone: '+15550100', rentalId: 'R1', error: 'Too late' }],
  ]);
});

test('a photo that cannot be compressed is used as it is', async () => {
  storeWith({});
  expect(await compressImage('file:///photo.jpg', 'R1')).toBe('file:///photo.jpg');
  expect(track).toHaveBeenCalledWith(
    'End Rental Photo Compression',
    expect.objectContaining({
      rental_id: 'R1',
      original_size: 2,
      compressed_size: 0,
      result: expect.stringMatching(/^Error: ./),
    }),
  );
});

test.each([
  { when: 'whole', png: 'IEND1234', used: 'file:///small.png' },
  { when: 'cut off on a full phone', png: 'IEND', used: 'file:///photo.jpg' },
])('the smaller photo is used only if it is whole: $when', async ({ png, used }) => {
  storeWith({});
  fetchMock.mockImplementation(async () => new Response(png));
  const image = { width: 4, height: 3, saveAsync: async () => ({ uri: 'file:///small.png' }) };
  const context = { renderAsync: async () => image, resize() {} };
  jest.spyOn(ImageManipulator, 'manipulate').mockReturnValueOnce(context as never);
  expect(await compressImage('file:///photo.jpg', 'R1')).toBe(used);
});

const lostPhotos = () => track.mock.calls.filter(([name]) => name === 'Report Photo Upload Error');
