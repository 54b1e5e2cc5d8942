import type {
  PhotoOutcome,
  PhotoStore,
  PreparedPhoto,
  RentalPhoto,
} from '@/services/photos/photoStore';
import { isLastingRefusal } from '@/services/procedures/readErrors';

import { changeReport, findLeft, readReport, soon } from './keptReports';
import { photoShelf } from './photoShelf';
import type { KeptPhoto, KeptReport, ReportPhotoCategory } from './rentalReport.types';

/** Without a category: the photo of the returned unit. */
type Which = { rentalId: string; category?: ReportPhotoCategory };

/** By name. Whoever sends one again waits for the same answer. */
const underWay = new Map<string, Promise<PhotoOutcome>>();

/** By name. Nothing where the server could not be asked for an address. */
const prepared = new Map<string, Promise<PreparedPhoto | undefined>>();

/** Photos of rentals, with their notes. They stay on the phone until the server has them. */
export const reportPhotos = {
  /**
   * It takes the place of an earlier one of its kind; without a `uri` there is none. With `photos` its
   * address is asked for at once: the server may give none after the rental. Returns how to forget it,
   * for a caller that sends it by itself.
   */
  async set(
    { rentalId, uri, ...photo }: Which & Omit<RentalPhoto, 'uri'> & { uri?: string },
    photos?: PhotoStore,
  ) {
    const kept = uri ? [{ ...photo, name: await keep(uri) }] : [];
    await changeReport(rentalId, known => {
      const others = known.photos?.filter(({ category }) => category !== photo.category) ?? [];
      return { ...known, photos: [...others, ...kept] };
    });
    if (photos && uri && kept[0]) {
      const ready = photos.prepare({ ...photo, rentalId, uri }).catch(() => undefined);
      prepared.set(kept[0].name, ready);
    }
    return () => forget(rentalId, kept[0]?.name);
  },

  async has({ rentalId, category }: Which) {
    return photoIn(await readReport(rentalId), category) !== undefined;
  },

  /** Sends the photo, if there is one. `onSent` is called before it is confirmed. */
  async send(photos: PhotoStore, { rentalId, category }: Which, onSent?: () => void) {
    const photo = photoIn(await readReport(rentalId), category);
    if (!photo) return undefined;
    const sending = underWay.get(photo.name) ?? send(photos, rentalId, photo, onSent);
    underWay.set(photo.name, sending);
    return sending.finally(() => underWay.delete(photo.name));
  },

  /**
   * Sends once more what is left of these rentals, given by their gids. What goes along with the end
   * of a running one stays. Of one that is over all else is forgotten.
   */
  async sendLeft(photos: PhotoStore, { running, over }: Record<'running' | 'over', string[]>) {
    for (const { rentalId, photos: left = [] } of await findLeft([...running, ...over])) {
      const isOver = over.includes(rentalId);
      for (const { category, name } of left) {
        if (!isOver && !isSentAtOnce(category)) continue;
        const outcome = await reportPhotos.send(photos, { rentalId, category });
        const isRefused = outcome && 'error' in outcome && isLastingRefusal(outcome.error);
        if (isRefused) await forget(rentalId, name);
      }
      if (isOver) await changeReport(rentalId, ({ photos: unsent }) => ({ photos: unsent }));
    }
  },
};

/** Sent as soon as it is taken, not with the end of the ride. */
const isSentAtOnce = (category = '') => /^(start_issue|hull_photo_start|noke)/.test(category);

const photoIn = ({ photos }: KeptReport, wanted?: ReportPhotoCategory) =>
  photos?.find(({ category }) => category === wanted);

/** Answers the copy's name, or the photo's own address on a phone that cannot keep one. */
async function keep(uri: string) {
  const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`;
  try {
    await soon(photoShelf.keep(name, uri));
    return name;
  } catch {
    return uri;
  }
}

async function send(
  photos: PhotoStore,
  rentalId: string,
  { name, ...photo }: KeptPhoto,
  onSent?: () => void,
) {
  const uri = (await soon(photoShelf.find(name)).catch(() => undefined)) ?? name;
  const ready = await prepared.get(name);
  prepared.delete(name);
  let outcome = ready && (await photos.send(ready, onSent));
  // An address is good for some minutes only.
  if (!outcome?.arrived && outcome?.why !== 'not confirmed') {
    outcome = await photos.store({ ...photo, rentalId, uri }, onSent);
  }
  if (!outcome.arrived) return outcome;
  const isOfEarlyEnd = photo.category === 'early_end_photo';
  await forget(rentalId, name, isOfEarlyEnd ? { earlyEndPhotoUrl: outcome.link } : {});
  return outcome;
}

/** This photo alone: the rider may have taken another of its kind meanwhile, or have signed out. */
async function forget(rentalId: string, name?: string, news: Partial<KeptReport> = {}) {
  await changeReport(rentalId, known => {
    const others = known.photos?.filter(other => other.name !== name);
    if (others?.length === known.photos?.length) return known;
    return { ...known, ...news, photos: others };
  });
}
