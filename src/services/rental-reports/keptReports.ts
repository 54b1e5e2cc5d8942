import { inTime } from '@/services/inTime';
import { storedKeys } from '@/services/storage/storedKeys';

import { isRecent } from './isRecent';
import { photoShelf } from './photoShelf';
import type { KeptReport } from './rentalReport.types';

/** By the rental's gid. */
type KeptReports = Record<string, KeptReport>;
type Edit = (now: KeptReports) => KeptReports;

/** A phone whose store does not answer holds up no return. */
export const soon = <Answer>(work: Promise<Answer>) => inTime(work, 5_000);

/** What is known. It counts also on a phone whose store takes nothing more. */
let reports: Promise<KeptReports> = Promise.resolve({});

let isStoreRead = false;
/** Changes made before that. They are made to what the store holds as well. */
const earlyEdits: Edit[] = [];

/** When the app last had to do with a rental, in milliseconds since 1970. */
const lastUses = new Map<string, number>();

/** A store that could not be read is asked again at the next need. */
function readAll() {
  reports = reports.then(async known => {
    if (isStoreRead) return known;
    try {
      const stored = (await soon(storedKeys.rentalReports.read())) ?? {};
      isStoreRead = true;
      const edited = earlyEdits.reduce((now, edit) => edit(now), stored);
      return await save(stored, edited);
    } catch {
      return known;
    }
  });
  return reports;
}

/** One change after the other. */
function changeAll(edit: Edit) {
  reports = readAll().then(now => {
    if (isStoreRead) return save(now, edit(now));
    earlyEdits.push(edit);
    return edit(now);
  });
  return reports;
}

/** Photos that no report names any more are thrown away. */
async function save(before: KeptReports, next: KeptReports) {
  if (next === before) return next;
  const kept = photosIn(next);
  const dropped = photosIn(before).filter(name => !kept.includes(name));
  const store = storedKeys.rentalReports;
  const work = [
    Object.keys(next).length > 0 ? store.write(next) : store.remove(),
    ...dropped.map(name => photoShelf.remove(name)),
  ];
  await Promise.allSettled(work.map(soon));
  return next;
}

export async function readReport(rentalGid: string): Promise<KeptReport> {
  lastUses.set(rentalGid, Date.now());
  return (await readAll())[rentalGid] ?? {};
}

export async function changeReport(rentalGid: string, edit: (known: KeptReport) => KeptReport) {
  lastUses.set(rentalGid, Date.now());
  await changeAll(now => {
    const { [rentalGid]: known = {}, ...others } = now;
    const next = edit(known);
    if (next === known) return now;
    return isEmpty(next) ? others : { ...others, [rentalGid]: next };
  });
}

/** What is left of these rentals, but for those whose photos may still be under way. */
export async function findLeft(rentalGids: readonly string[]) {
  const kept = await readAll();
  return rentalGids.flatMap(rentalId => {
    const left = isRecent(lastUses.get(rentalId) ?? 0) ? undefined : kept[rentalId];
    return left ? [{ rentalId, photos: left.photos ?? [] }] : [];
  });
}

export async function forgetAllReports() {
  await changeAll(() => ({}));
  await photoShelf.clear();
  // A store that cannot be read may yet be emptied.
  if (!isStoreRead) await soon(storedKeys.rentalReports.remove());
}

const photosIn = (some: KeptReports) =>
  Object.values(some).flatMap(({ photos = [] }) => photos.map(({ name }) => name));

const isEmpty = ({ photos = [], ...report }: KeptReport) =>
  photos.length === 0 && Object.values(report).every(value => value === undefined);
