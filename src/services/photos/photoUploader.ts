import { i18n } from '@/localisation/i18n';
import { Analytics, failureText } from '@/services/analytics';
import type { getProcedureClient } from '@/services/procedures/getProcedureClient';
import { uploadPhoto } from '@/services/rest/uploadPhoto';
import { finishInBackground } from '@/services/tracking/finishInBackground';

import { compressImage } from './compressImage';

export type RentalPhoto = {
  /** The rental's gid. */
  rentalId: string;
  /** The photo's file on the phone. */
  uri: string;
  /** What the photo shows, such as "hull_photo_start". Missing for the photo of the returned unit. */
  category?: string;
  note?: string;
  /** How the returned unit looks. Only for the photo of a return. */
  condition?: { tag?: string; note?: string };
};

/** A compressed photo with a URL to upload it to. A later screen may send it. */
export type PreparedPhoto = RentalPhoto & {
  /** A signed URL that takes one photo. Missing if the server gave none. */
  uploadUrl?: string;
  imageId?: string;
};

export type PhotoOutcome =
  /** `link`: the URL of the stored photo. */
  | { arrived: true; link?: string }
  | { arrived: false; why: 'no upload URL' }
  | { arrived: false; why: 'not sent' | 'not confirmed'; error: unknown };

export type PhotoUploader = ReturnType<typeof createPhotoUploader>;

type Procedures = Pick<
  ReturnType<typeof getProcedureClient>,
  'getEndRentalImageUploadUrlV2' | 'confirmEndRentalImageUpload' | 'confirmDataImage'
>;

export function createPhotoUploader(procedures: Procedures, phone: string, hardwareId?: string) {
  /** Never throws: the outcome tells whether the photo has arrived. */
  async function prepareAndSend(photo: RentalPhoto, onSent?: () => void) {
    try {
      return await sendAndConfirm(await prepare(photo), onSent);
    } catch (error) {
      return reportFailure(photo, 'not sent', error);
    }
  }

  async function prepare(photo: RentalPhoto): Promise<PreparedPhoto> {
    const [{ data }, compressedUri] = await Promise.all([
      requestUploadUrl(photo),
      compressImage(photo.uri, photo.rentalId),
    ]);
    return {
      ...photo,
      uri: compressedUri,
      uploadUrl: data?.upload_url ?? undefined,
      imageId: data?.image_id ?? undefined,
    };
  }

  /** Also sends the note, which the server then has even if no photo follows. */
  function requestUploadUrl({ rentalId, category, note }: Omit<RentalPhoto, 'uri'>) {
    const kind = category ? ({ url: '/image/data/upload-url', category } as const) : {};
    return procedures.getEndRentalImageUploadUrlV2.mutate({
      rental_id: rentalId,
      note,
      language: i18n.language,
      ...kind,
    });
  }

  /** Calls `onSent` before the server is asked to confirm the photo. */
  async function sendAndConfirm(photo: PreparedPhoto, onSent?: () => void): Promise<PhotoOutcome> {
    if (!photo.uploadUrl) return { arrived: false, why: 'no upload URL' };
    try {
      await uploadPhoto(photo.uploadUrl, photo.uri);
    } catch (error) {
      return reportFailure(photo, 'not sent', error);
    }
    onSent?.();
    try {
      return { arrived: true, link: await confirm(photo) };
    } catch (error) {
      return reportFailure(photo, 'not confirmed', error);
    }
  }

  function confirm({ category, ...photo }: PreparedPhoto) {
    return category ? confirmReportPhoto(category, photo) : confirmReturnPhoto(photo);
  }

  async function confirmReportPhoto(category: string, photo: PreparedPhoto) {
    const { rentalId, imageId = '', note = '' } = photo;
    const { data } = await procedures.confirmDataImage.mutate({
      body: { rental_id: rentalId, category, image_id: imageId, note },
      language: i18n.language,
    });
    return data?.[0]?.link ?? undefined;
  }

  async function confirmReturnPhoto({ rentalId, condition }: PreparedPhoto) {
    const { data } = await procedures.confirmEndRentalImageUpload.mutate({
      rental_id: rentalId,
      erp_tag: condition?.tag || undefined,
      erp_note: condition?.note || undefined,
      language: i18n.language,
    });
    return data?.image_url ?? undefined;
  }

  function reportFailure(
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
    // Riders may lock the phone as soon as the photo is taken.
    upload: (photo: RentalPhoto, onSent?: () => void) =>
      finishInBackground(prepareAndSend(photo, onSent)),
    prepare,
    requestUploadUrl,
    send: (photo: PreparedPhoto, onSent?: () => void) =>
      finishInBackground(sendAndConfirm(photo, onSent)),
  };
}
