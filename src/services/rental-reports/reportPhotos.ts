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

/** Running uploads, by the photo's name. Sending a photo again joins its running upload. */
const runningUploads = new Map<string, Promise<PhotoOutcome>>();

/** Photos that are ready to be sent, by their name. Undefined if the preparation failed. */
const preparedPhotos = new Map<string, Promise<PreparedPhoto | undefined>>();

/** Photos of rentals and their notes, which stay on the phone until they are uploaded. */
export const reportPhotos = {
  /**
   * Keeps a copy of the photo, in place of an earlier one of its category. With an uploader, asks for the
   * upload URL at once: the server may give none after the rental. Returns a function that removes the copy.
   */
  async keep({ rentalId, uri, ...photo }: PhotoKey & RentalPhoto, uploader?: PhotoUploader) {
    const name = await copyPhoto(uri);
    await editReport(rentalId, report => ({
      ...report,
      photos: [...photosExcept(report, photo.category), { ...photo, name }],
    }));
    if (uploader) {
      preparedPhotos.set(
        name,
        uploader.prepare({ ...photo, rentalId, uri }).catch(() => undefined),
      );
    }
    return () => forgetPhoto(rentalId, name);
  },

  async remove({ rentalId, category }: PhotoKey) {
    await editReport(rentalId, report => ({ ...report, photos: photosExcept(report, category) }));
  },

  async has({ rentalId, category }: PhotoKey) {
    return findPhoto(await readReport(rentalId), category) !== undefined;
  },

  /** Uploads the photo, if there is one. `onSent` is called before the server is asked to confirm it. */
  async send(uploader: PhotoUploader, { rentalId, category }: PhotoKey, onSent?: () => void) {
    const photo = findPhoto(await readReport(rentalId), category);
    if (!photo) return undefined;
    const upload = runningUploads.get(photo.name) ?? uploadPhoto(uploader, rentalId, photo, onSent);
    runningUploads.set(photo.name, upload);
    return upload.finally(() => runningUploads.delete(photo.name));
  },

  /**
   * Sends the photos that are still on the phone, for rentals given by their gids. Some photos wait until the
   * rental has ended. The rest of its report is deleted then.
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
  if (isRefused) await forgetPhoto(rentalId, name);
}

/** Other photos are sent when the rental ends. */
const isSentDuringRide = (category = '') => /^(start_issue|hull_photo_start|noke)/.test(category);

const photosExcept = ({ photos = [] }: StoredReport, unwanted?: ReportPhotoCategory) =>
  photos.filter(({ category }) => category !== unwanted);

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
  await forgetPhoto(rentalId, name, isOfEarlyEnd ? { earlyEndPhotoUrl: outcome.link } : {});
  return outcome;
}

/** Returns undefined if the photo must be uploaded anew, for instance because its URL has expired. */
async function sendPrepared(uploader: PhotoUploader, name: string, onSent?: () => void) {
  const photo = await preparedPhotos.get(name);
  preparedPhotos.delete(name);
  const outcome = photo && (await uploader.send(photo, onSent));
  const wasSent = outcome?.arrived || outcome?.why === 'not confirmed';
  return wasSent ? outcome : undefined;
}

/** Changes nothing if the photo is gone: the rider may have replaced it meanwhile. */
async function forgetPhoto(rentalId: string, name: string, changes: Partial<StoredReport> = {}) {
  await editReport(rentalId, report => {
    const { photos = [] } = report;
    if (!photos.some(photo => photo.name === name)) return report;
    return { ...report, ...changes, photos: photos.filter(photo => photo.name !== name) };
  });
}
