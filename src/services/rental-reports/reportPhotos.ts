import type {
  PhotoOutcome,
  PhotoUploader,
  PreparedPhoto,
  RentalPhoto,
} from '@/services/photos/photoUploader';
import { isPermanentRefusal } from '@/services/procedures/readErrors';

import { photoFiles } from './photoFiles';
import type { ReportPhotoCategory, StoredPhoto, StoredReport } from './rentalReport.types';
import { editReport, readIdleReports, readReport, withStorageTimeout } from './storedReports';

/** Without a category: the photo of the returned unit. */
type PhotoKey = { rentalId: string; category?: ReportPhotoCategory };

/** Running uploads by the photo's name. Whoever sends the same photo again joins the first upload. */
const uploads = new Map<string, Promise<PhotoOutcome>>();

/** By the photo's name. Undefined if the preparation failed. */
const prepared = new Map<string, Promise<PreparedPhoto | undefined>>();

/** Photos of rentals, with their notes. They stay on the phone until they are uploaded. */
export const reportPhotos = {
  /**
   * Replaces the photo of this category. With an uploader, asks for its upload address at once: the server
   * may give none after the rental. Returns a function that removes the new photo.
   */
  async set(
    // Without a `uri`, the old photo is only removed.
    { rentalId, uri, ...photo }: PhotoKey & Omit<RentalPhoto, 'uri'> & { uri?: string },
    uploader?: PhotoUploader,
  ) {
    const name = uri && (await copyPhoto(uri));
    await editReport(rentalId, report => {
      const others = report.photos?.filter(({ category }) => category !== photo.category) ?? [];
      return { ...report, photos: name ? [...others, { ...photo, name }] : others };
    });
    if (uploader && uri && name) {
      prepared.set(
        name,
        uploader.prepare({ ...photo, rentalId, uri }).catch(() => undefined),
      );
    }
    return () => removePhoto(rentalId, name);
  },

  async has({ rentalId, category }: PhotoKey) {
    return findPhoto(await readReport(rentalId), category) !== undefined;
  },

  /** Uploads the photo, if there is one. `onSent` is called before the photo is confirmed. */
  async send(uploader: PhotoUploader, { rentalId, category }: PhotoKey, onSent?: () => void) {
    const photo = findPhoto(await readReport(rentalId), category);
    if (!photo) return undefined;
    const upload = uploads.get(photo.name) ?? uploadPhoto(uploader, rentalId, photo, onSent);
    uploads.set(photo.name, upload);
    return upload.finally(() => uploads.delete(photo.name));
  },

  /**
   * Sends the photos that are still on the phone, for rentals given by their gids. While a rental runs, the
   * photos of its return wait. Once it has ended, everything else in its report is deleted.
   */
  async sendUnsent(
    uploader: PhotoUploader,
    { running, ended }: Record<'running' | 'ended', string[]>,
  ) {
    for (const { rentalId, photos = [] } of await readIdleReports([...running, ...ended])) {
      const hasEnded = ended.includes(rentalId);
      const due = photos.filter(({ category }) => hasEnded || isSentDuringRide(category));
      for (const photo of due) await sendOrDiscard(uploader, rentalId, photo);
      if (hasEnded) await editReport(rentalId, ({ photos: unsent }) => ({ photos: unsent }));
    }
  },
};

/** Discards a photo that the server refuses for good. */
async function sendOrDiscard(
  uploader: PhotoUploader,
  rentalId: string,
  { category, name }: StoredPhoto,
) {
  const outcome = await reportPhotos.send(uploader, { rentalId, category });
  const isRefused = outcome && 'error' in outcome && isPermanentRefusal(outcome.error);
  if (isRefused) await removePhoto(rentalId, name);
}

/** Other photos are sent when the rental ends. */
const isSentDuringRide = (category = '') => /^(start_issue|hull_photo_start|noke)/.test(category);

const findPhoto = ({ photos }: StoredReport, wanted?: ReportPhotoCategory) =>
  photos?.find(({ category }) => category === wanted);

/** Returns the copy's name in `photoFiles`, or the original `uri` if copying fails. */
async function copyPhoto(uri: string) {
  const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`;
  try {
    await withStorageTimeout(photoFiles.add(name, uri));
    return name;
  } catch {
    return uri;
  }
}

async function uploadPhoto(
  uploader: PhotoUploader,
  rentalId: string,
  { name, ...photo }: StoredPhoto,
  onSent?: () => void,
) {
  const uri = (await withStorageTimeout(photoFiles.find(name)).catch(() => undefined)) ?? name;
  const outcome =
    (await sendPrepared(uploader, name, onSent)) ??
    (await uploader.upload({ ...photo, rentalId, uri }, onSent));
  if (!outcome.arrived) return outcome;
  const isOfEarlyEnd = photo.category === 'early_end_photo';
  await removePhoto(rentalId, name, isOfEarlyEnd ? { earlyEndPhotoUrl: outcome.link } : {});
  return outcome;
}

/** Undefined if nothing was sent: a prepared upload address is valid for some minutes only. */
async function sendPrepared(uploader: PhotoUploader, name: string, onSent?: () => void) {
  const photo = await prepared.get(name);
  prepared.delete(name);
  const outcome = photo && (await uploader.send(photo, onSent));
  const wasSent = outcome?.arrived || outcome?.why === 'not confirmed';
  return wasSent ? outcome : undefined;
}

/** Changes nothing if the photo is gone: the rider may have replaced it meanwhile, or have signed out. */
async function removePhoto(rentalId: string, name?: string, changes: Partial<StoredReport> = {}) {
  await editReport(rentalId, report => {
    const { photos = [] } = report;
    if (!photos.some(photo => photo.name === name)) return report;
    return { ...report, ...changes, photos: photos.filter(photo => photo.name !== name) };
  });
}
