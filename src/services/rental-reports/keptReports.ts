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

/** What is known. It counts also on a phone whose store takes nothing. */
let reports: KeptReports = {};

/** Changes made before the store was read, to be made to what it holds as well. None come after. */
let earlyEdits: Edit[] | undefined = [];

let reading: Promise<unknown> | undefined;

/** When the app last had to do with a rental, in milliseconds since 1970. */
const lastUses = new Map<string, number>();

/** Waited for once: what comes later counts from then on. After a failure the store is asked again. */
function readStore() {
  reading ??= soon(
    storedKeys.rentalReports.read().then(addStored, () => {
      reading = undefined;
    }),
  ).catch(() => {});
  return reading;
}

function addStored(stored: KeptReports = {}) {
  const next = earlyEdits?.reduce((now, edit) => edit(now), stored) ?? stored;
  earlyEdits = undefined;
  return save(stored, next);
}

async function changeAll(edit: Edit) {
  await readStore();
  earlyEdits?.push(edit);
  await save(reports, edit(reports));
}

/** Photos that no report names any more are thrown away. */
async function save(before: KeptReports, next: KeptReports) {
  reports = next;
  if (next === before) return;
  const kept = photosIn(next);
  const dropped = photosIn(before).filter(name => !kept.includes(name));
  const work = dropped.map(name => photoShelf.remove(name));
  const store = storedKeys.rentalReports;
  // Written before it was read, the store would lose what it holds.
  if (!earlyEdits) work.push(Object.keys(next).length > 0 ? store.write(next) : store.remove());
  await Promise.allSettled(work.map(soon));
}

export async function readReport(rentalGid: string): Promise<KeptReport> {
  lastUses.set(rentalGid, Date.now());
  await readStore();
  return reports[rentalGid] ?? {};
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

/** What is left of these rentals, but for those that a return or an earlier look is busy with. */
export async function findLeft(rentalGids: readonly string[]) {
  await readStore();
  const left = rentalGids.filter(gid => reports[gid] && !isRecent(lastUses.get(gid) ?? 0));
  return Promise.all(left.map(async rentalId => ({ rentalId, ...(await readReport(rentalId)) })));
}

export async function forgetAllReports() {
  await changeAll(() => ({}));
  await photoShelf.clear();
  // A store that cannot be read may yet be emptied.
  if (earlyEdits) await soon(storedKeys.rentalReports.remove());
}

const photosIn = (some: KeptReports) =>
  Object.values(some).flatMap(({ photos = [] }) => photos.map(({ name }) => name));

const isEmpty = ({ photos = [], ...report }: KeptReport) =>
  photos.length === 0 && Object.values(report).every(value => value === undefined);
