import { inTime } from '@/services/inTime';
import { storedKeys } from '@/services/storage/storedKeys';

import { photoShelf } from './photoShelf';
import type {
  KeptReport,
  RentalReport,
  ReportPhoto,
  ReportPhotoCategory,
} from './rentalReport.types';

type Reports = Record<string, KeptReport>;

/** Time enough for a return that follows at once. Later the rider has gone on after all. */
const COUNTS_FOR_MS = 15 * 60_000;

/** Whether what was begun then, in milliseconds since 1970, still belongs to this moment. */
export const isRecent = (begunAt: number) => Date.now() - begunAt < COUNTS_FOR_MS;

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
    if (next === now) return now;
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

/** Where nothing was reported, there is nothing to change. */
async function changeKept(rentalGid: string, edit: (known: KeptReport) => KeptReport) {
  await change(now => {
    const known = now[rentalGid];
    return known ? { ...now, [rentalGid]: edit(whatCounts(known)) } : now;
  });
}

/** A lock that never opened has let nobody ride, however long ago that was. */
function whatCounts(report: KeptReport): KeptReport {
  // A photo is there before its report, and may be left when the rental is over.
  const { bleUnlockFailed, reportedAt = Infinity } = report;
  return bleUnlockFailed || isRecent(reportedAt) ? report : whatIsLeft(report);
}

/** A damage has to be told also when the rider has gone on. */
const whatIsLeft = (report: KeptReport): KeptReport => ({
  photos: photosBut('early_end_photo', report),
  damageNote: report.damageNote,
});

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

const photosBut = (category: ReportPhotoCategory | undefined, { photos = [] }: KeptReport = {}) =>
  photos.filter(photo => photo.category !== category);

/**
 * What riders have reported for their rentals. A promise of no charge lasts as long as its reason,
 * also for a rider who goes back or closes the app: until the lock opens after all, or the ride goes
 * on. Photos and notes stay on the phone until the server has them.
 */
export const rentalReports = {
  async of(rentalGid: string): Promise<KeptReport> {
    inUse.add(rentalGid);
    return whatCounts((await read())[rentalGid] ?? {});
  },

  /** Adds to what is known, and answers all of it. What is missing or false changes nothing. */
  async add(rentalGid: string, report: RentalReport): Promise<KeptReport> {
    inUse.add(rentalGid);
    const news = Object.entries(report).filter(
      ([, value]) => value !== undefined && value !== false,
    );
    const changed = await change(now => {
      const known = whatCounts(now[rentalGid] ?? {});
      const source = known.source ?? report.source;
      const next = { ...known, ...Object.fromEntries(news), source, reportedAt: Date.now() };
      return { ...now, [rentalGid]: next };
    });
    return changed[rentalGid] ?? {};
  },

  /**
   * The lock that had never opened has opened late. A return that is under way stays free, but has a
   * lock to close. A ride costs what it costs.
   */
  async setLockOpened(rentalGid: string, during: 'ride' | 'return') {
    await changeKept(rentalGid, known => {
      if (!known.bleUnlockFailed) return known;
      if (during === 'ride') return whatIsLeft(known);
      return { ...known, bleUnlockFailed: false, reportedAt: Date.now() };
    });
  },

  /** The rider has looked again, and found the hull sound. */
  async takeBackDamage(rentalGid: string) {
    await changeKept(rentalGid, known => {
      const { damageReportCompleted, damageNote: _, ...others } = known;
      // What was found long before this return is not taken back by it.
      if (!damageReportCompleted) return known;
      return { ...others, photos: photosBut('damage_photo_end', known) };
    });
  },

  /** The photo takes the place of an earlier one of its kind; without a `uri` there is none. */
  async setPhoto(
    rentalGid: string,
    { uri, ...photo }: Omit<ReportPhoto, 'name' | 'link'> & { uri?: string },
  ) {
    inUse.add(rentalGid);
    if (!uri) return rentalReports.dropPhoto(rentalGid, photo.category);
    const name = await keepPhoto(uri);
    await change(now => {
      const known = now[rentalGid];
      const photos = [...photosBut(photo.category, known), { ...photo, name }];
      return { ...now, [rentalGid]: { ...known, photos } };
    });
  },

  async dropPhoto(rentalGid: string, category?: ReportPhotoCategory) {
    await changeKept(rentalGid, known => ({ ...known, photos: photosBut(category, known) }));
  },

  /** `link` tells where the server has it, once it was sent. */
  async photoOf(rentalGid: string, category?: ReportPhotoCategory) {
    const { photos } = await rentalReports.of(rentalGid);
    const photo = photos?.find(each => each.category === category);
    if (!photo) return undefined;
    const { name, ...known } = photo;
    const uri = (await soon(photoShelf.find(name)).catch(() => undefined)) ?? name;
    return { ...known, uri };
  },

  async setPhotoSent(rentalGid: string, category: ReportPhotoCategory, link = '') {
    await changeKept(rentalGid, known => ({
      ...known,
      photos: known.photos?.map(photo =>
        photo.category === category ? { ...photo, link } : photo,
      ),
    }));
  },

  /** The rental is over. Photos that the server does not have yet stay. */
  async end(rentalGid: string) {
    await change(({ [rentalGid]: over = {}, ...others }) => {
      const photos = whatCounts(over).photos?.filter(({ link }) => link === undefined);
      return photos?.length ? { ...others, [rentalGid]: { photos } } : others;
    });
    inUse.delete(rentalGid);
  },

  /** Of these rentals, those of which something is left and that no screen is busy with. */
  async leftOf(rentalGids: readonly string[]) {
    const kept = await read();
    return rentalGids.filter(gid => kept[gid] && !inUse.has(gid));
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
