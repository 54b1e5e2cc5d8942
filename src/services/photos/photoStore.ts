import { i18n } from '@/localisation/i18n';
import { Analytics, failureText } from '@/services/analytics';
import type { getProcedureClient } from '@/services/procedures/getProcedureClient';
import { uploadPhoto } from '@/services/rest/uploadPhoto';
import { stayAwakeFor } from '@/services/tracking/stayAwakeFor';

import { compressImage } from './compressImage';

export type RentalPhoto = {
  /** The rental's gid. */
  rentalId: string;
  /** The photo's file on the phone. */
  uri: string;
  /** What it shows, such as "hull_photo_start". The photo of a return has none. */
  category?: string;
  note?: string;
  /** How the unit looks, with the photo of a return. */
  condition?: { tag?: string; note?: string };
};

/** Ready to be sent, at once or by a later screen. */
export type PreparedPhoto = RentalPhoto & {
  /** Signed: whoever has it may store one photo there. Empty when the server gave none. */
  uploadUrl?: string;
  imageId?: string;
};

export type PhotoOutcome =
  /** `link`: where it is kept. */
  | { arrived: true; link?: string }
  | { arrived: false; why: 'no address' }
  | { arrived: false; why: 'not sent' | 'not confirmed'; error: unknown };

export type PhotoStore = ReturnType<typeof photoStore>;

type Procedures = Pick<
  ReturnType<typeof getProcedureClient>,
  'getEndRentalImageUploadUrlV2' | 'confirmEndRentalImageUpload' | 'confirmDataImage'
>;

export function photoStore(procedures: Procedures, phone: string, hardwareId?: string) {
  /**
   * Stores a photo: asks for its address, makes it smaller, sends and confirms it. It never fails,
   * since no rider is held up by a photo; the outcome tells what became of it.
   */
  async function store(photo: RentalPhoto, onSent?: () => void) {
    try {
      return await send(await prepare(photo), onSent);
    } catch (error) {
      return lost(photo, 'not sent', error);
    }
  }

  /** The first half of `store`, for a photo that a later screen sends. It can fail. */
  async function prepare(photo: RentalPhoto): Promise<PreparedPhoto> {
    const [{ data }, smaller] = await Promise.all([
      askForAddress(photo),
      compressImage(photo.uri, photo.rentalId),
    ]);
    return {
      ...photo,
      uri: smaller,
      uploadUrl: data?.upload_url ?? undefined,
      imageId: data?.image_id ?? undefined,
    };
  }

  /** The note travels with this, so that the server has it also when no photo follows. */
  function askForAddress({ rentalId, category, note }: Omit<RentalPhoto, 'uri'>) {
    const kind = category ? ({ url: '/image/data/upload-url', category } as const) : {};
    return procedures.getEndRentalImageUploadUrlV2.mutate({
      rental_id: rentalId,
      note,
      language: i18n.language,
      ...kind,
    });
  }

  /** The second half of `store`. `onSent` is called between the upload and its confirmation. */
  async function send(photo: PreparedPhoto, onSent?: () => void): Promise<PhotoOutcome> {
    if (!photo.uploadUrl) return { arrived: false, why: 'no address' };
    try {
      await uploadPhoto(photo.uploadUrl, photo.uri);
    } catch (error) {
      return lost(photo, 'not sent', error);
    }
    onSent?.();
    try {
      return { arrived: true, link: await confirm(photo) };
    } catch (error) {
      return lost(photo, 'not confirmed', error);
    }
  }

  async function confirm({ rentalId, category, imageId = '', note, condition }: PreparedPhoto) {
    const { language } = i18n;
    if (category) {
      const body = { rental_id: rentalId, category, image_id: imageId, note: note ?? '' };
      const { data } = await procedures.confirmDataImage.mutate({ body, language });
      return data?.[0]?.link ?? undefined;
    }
    const { data } = await procedures.confirmEndRentalImageUpload.mutate({
      rental_id: rentalId,
      erp_tag: condition?.tag || undefined,
      erp_note: condition?.note || undefined,
      language,
    });
    return data?.image_url ?? undefined;
  }

  function lost(
    { rentalId, category }: RentalPhoto,
    why: 'not sent' | 'not confirmed',
    error: unknown,
  ): PhotoOutcome {
    if (category) {
      const event = { phone, rentalId, hardwareId, error: failureText(error) };
      void Analytics.track('Report Photo Upload Error', event);
    }
    return { arrived: false, why, error };
  }

  return {
    // Riders put the phone away as soon as the photo is taken.
    store: (photo: RentalPhoto, onSent?: () => void) => stayAwakeFor(store(photo, onSent)),
    prepare,
    askForAddress,
    send: (photo: PreparedPhoto, onSent?: () => void) => stayAwakeFor(send(photo, onSent)),
  };
}
