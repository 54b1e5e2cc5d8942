import { inTime } from '@/services/inTime';
import { storedKeys } from '@/services/storage/storedKeys';

import { photoShelf } from './photoShelf';
import type { KeptReport } from './rentalReport.types';

/** By the rental's gid. */
type KeptReports = Record<string, KeptReport>;

/** A phone whose store does not answer holds up no return. */
export const soon = <Answer>(work: Promise<Answer>) => inTime(work, 5_000);

/** Read once. From then on this counts, also on a phone whose store takes nothing more. */
let reports: Promise<KeptReports> | undefined;

/** The rentals that the app has had to do with since it was opened. */
const inUse = new Set<string>();

function readAll() {
  reports ??= soon(storedKeys.rentalReports.read()).then(
    stored => stored ?? {},
    () => ({}),
  );
  return reports;
}

/** One change after the other. Photos that no report names any more are thrown away. */
function changeAll(edit: (now: KeptReports) => KeptReports) {
  reports = readAll().then(async now => {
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

export async function readReport(rentalGid: string): Promise<KeptReport> {
  inUse.add(rentalGid);
  return (await readAll())[rentalGid] ?? {};
}

export async function changeReport(rentalGid: string, edit: (known: KeptReport) => KeptReport) {
  inUse.add(rentalGid);
  await changeAll(now => {
    const { [rentalGid]: known = {}, ...others } = now;
    const next = edit(known);
    if (next === known) return now;
    return isEmpty(next) ? others : { ...others, [rentalGid]: next };
  });
}

/** What earlier openings of the app have left of these rentals. */
export async function findLeft(rentalGids: readonly string[]) {
  const kept = await readAll();
  return rentalGids.flatMap(rentalId => {
    const left = inUse.has(rentalId) ? undefined : kept[rentalId];
    return left ? [{ rentalId, photos: left.photos ?? [] }] : [];
  });
}

export async function forgetAllReports() {
  await changeAll(() => ({}));
  await photoShelf.clear();
}

const photosIn = (some: KeptReports) =>
  Object.values(some).flatMap(({ photos = [] }) => photos.map(({ name }) => name));

const isEmpty = ({ photos = [], ...report }: KeptReport) =>
  photos.length === 0 && Object.values(report).every(value => value === undefined);
