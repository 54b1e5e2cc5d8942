import { inTime } from '@/services/inTime';
import { storedKeys } from '@/services/storage/storedKeys';

import { photoShelf } from './photoShelf';
import type { KeptReport, RentalReport, ReportPhotoCategory } from './rentalReport.types';

type Reports = Record<string, KeptReport>;

/** A phone whose store does not answer holds up no return. */
const soon = <Answer>(work: Promise<Answer>) => inTime(work, 5_000);

/** Read once. From then on this counts, also on a phone whose store takes nothing more. */
let reports: Promise<Reports> | undefined;

/** The rentals that a screen has asked about since the app was opened. */
const inUse = new Set<string>();

function read() {
  reports ??= soon(storedKeys.rentalReports.read()).then(
    stored => stored ?? {},
    () => ({}),
  );
  return reports;
}

/** One change after the other. Photos that no report names any more are thrown away. */
function change(edit: (now: Reports) => Reports) {
  reports = read().then(async now => {
    const next = edit(now);
    const kept = photosIn(next);
    const dropped = photosIn(now).filter(name => !kept.includes(name));
    const store = storedKeys.rentalReports;
    const work = [
      Object.keys(next).length > 0 ? store.write(next) : store.remove(),
      ...dropped.map(name => photoShelf.remove(name)),
    ];
    await Promise.allSettled(work.map(soon));
    return next;
  });
  return reports;
}

/** Answers the copy's name, or the photo's own address on a phone that cannot keep one. */
async function keepPhoto(uri: string) {
  const name = `${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`;
  try {
    await soon(photoShelf.keep(name, uri));
    return name;
  } catch {
    return uri;
  }
}

const photosIn = (some: Reports) =>
  Object.values(some).flatMap(({ photos = [] }) => photos.map(({ name }) => name));

/**
 * What riders have reported for their rentals. It stays on the phone until the rental is over: whoever
 * goes back, or closes the app, has been promised all the same that there is no charge.
 */
export const rentalReports = {
  async of(rentalGid: string): Promise<KeptReport> {
    inUse.add(rentalGid);
    return (await read())[rentalGid] ?? {};
  },

  /** Adds to what is known, and answers all of it. What is missing or false changes nothing. */
  async add(rentalGid: string, report: RentalReport): Promise<KeptReport> {
    inUse.add(rentalGid);
    const news = Object.entries(report).filter(
      ([, value]) => value !== undefined && value !== false,
    );
    const changed = await change(now => {
      const known = now[rentalGid];
      const source = known?.source ?? report.source;
      return { ...now, [rentalGid]: { ...known, ...Object.fromEntries(news), source } };
    });
    return changed[rentalGid] ?? {};
  },

  /** The photo takes the place of an earlier one of its kind; without a `uri` there is none. */
  async setPhoto(
    rentalGid: string,
    { uri, ...photo }: { category: ReportPhotoCategory; uri?: string; note?: string },
  ) {
    inUse.add(rentalGid);
    const name = uri && (await keepPhoto(uri));
    await change(now => {
      const known = now[rentalGid];
      const others = known?.photos?.filter(({ category }) => category !== photo.category) ?? [];
      const photos = name ? [...others, { ...photo, name }] : others;
      return { ...now, [rentalGid]: { ...known, photos } };
    });
  },

  /** `link` tells where the server has it, once it was sent. */
  async photoOf(rentalGid: string, category: ReportPhotoCategory) {
    const { photos } = await rentalReports.of(rentalGid);
    const photo = photos?.find(each => each.category === category);
    if (!photo) return undefined;
    const { name, note, link } = photo;
    const uri = (await soon(photoShelf.find(name)).catch(() => undefined)) ?? name;
    return { category, uri, note, link };
  },

  async setPhotoSent(rentalGid: string, category: ReportPhotoCategory, link: string | undefined) {
    await change(now => {
      const known = now[rentalGid];
      const photos = known?.photos?.map(photo =>
        photo.category === category ? { ...photo, link } : photo,
      );
      return { ...now, [rentalGid]: { ...known, photos } };
    });
  },

  /**
   * Told which rentals still run, forgets those that were ended elsewhere. One that is in use may be
   * missing there only because it is being ended, and its photos are on their way.
   */
  async keepOnly(rentalGids: readonly string[]) {
    const isOver = ([gid]: [string, unknown]) => !rentalGids.includes(gid) && !inUse.has(gid);
    if (!Object.entries(await read()).some(isOver)) return;
    await change(now => Object.fromEntries(Object.entries(now).filter(each => !isOver(each))));
  },

  async forget(rentalGid: string) {
    await change(({ [rentalGid]: _over, ...others }) => others);
  },

  /** When the rider signs out. */
  async forgetAll() {
    await change(() => ({}));
    await photoShelf.clear();
  },
};

/** Whether there is more than a photo for the return that is under way. */
export function isReported({
  earlyEndReported,
  bleUnlockFailed,
  damageReportCompleted,
}: RentalReport) {
  return Boolean(earlyEndReported || bleUnlockFailed || damageReportCompleted);
}
