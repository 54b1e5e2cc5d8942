import { storedKeys } from '@/services/storage/storedKeys';
import { withTimeout } from '@/services/withTimeout';

import { isRecent } from './isRecent';
import { photoFiles } from './photoFiles';
import type { StoredReport } from './rentalReport.types';

/** By the rental's gid. */
type StoredReports = Record<string, StoredReport>;
type Edit = (reports: StoredReports) => StoredReports;

/** A phone whose storage never answers must not hold up a return. */
export const withStorageTimeout = <Answer>(work: Promise<Answer>) => withTimeout(work, 5_000);

/** The current reports, also on a phone whose storage fails. */
let reports: StoredReports = {};

/** Edits made before the storage is read, to apply to the stored reports. Undefined once it is read. */
let earlyEdits: Edit[] | undefined = [];

let reading: Promise<unknown> | undefined;

/**
 * Reads the storage on the first call, and again after a failure. Waits for five seconds at most: the
 * reports of a slower storage are added when they come.
 */
function readStorage() {
  reading ??= withStorageTimeout(
    storedKeys.rentalReports.read().then(addStoredReports, () => {
      reading = undefined;
    }),
  ).catch(() => {});
  return reading;
}

function addStoredReports(stored: StoredReports = {}) {
  const edits = earlyEdits ?? [];
  earlyEdits = undefined;
  return replaceReports(
    stored,
    edits.reduce((edited, edit) => edit(edited), stored),
  );
}

async function editReports(edit: Edit) {
  await readStorage();
  earlyEdits?.push(edit);
  await replaceReports(reports, edit(reports));
}

/** Also deletes the photos that no report names any more. */
async function replaceReports(before: StoredReports, next: StoredReports) {
  reports = next;
  if (next === before) return;
  const kept = photosIn(next);
  const dropped = photosIn(before).filter(name => !kept.includes(name));
  // Writing before the first read would overwrite the stored reports.
  if (!earlyEdits) await withStorageTimeout(writeStorage(next)).catch(() => {});
  // Delete the photos last: a stored report whose photo is gone would be sent, and fail, at each launch.
  await Promise.allSettled(dropped.map(name => withStorageTimeout(photoFiles.remove(name))));
}

function writeStorage(next: StoredReports) {
  const hasReports = Object.keys(next).length > 0;
  return hasReports ? storedKeys.rentalReports.write(next) : storedKeys.rentalReports.remove();
}

/** When the report of each rental was last read or edited, in milliseconds since 1970. */
const lastUses = new Map<string, number>();

export async function readReport(rentalGid: string): Promise<StoredReport> {
  lastUses.set(rentalGid, Date.now());
  await readStorage();
  return reports[rentalGid] ?? {};
}

export async function editReport(rentalGid: string, edit: (report: StoredReport) => StoredReport) {
  lastUses.set(rentalGid, Date.now());
  await editReports(all => {
    const { [rentalGid]: report = {}, ...others } = all;
    const next = edit(report);
    if (next === report) return all;
    return isEmpty(next) ? others : { ...others, [rentalGid]: next };
  });
}

/** The reports of these rentals, without those used recently, which may still be in use. */
export async function readIdleReports(rentalGids: readonly string[]) {
  await readStorage();
  const idle = rentalGids.filter(gid => reports[gid] && !isRecent(lastUses.get(gid) ?? 0));
  return Promise.all(idle.map(async rentalId => ({ rentalId, ...(await readReport(rentalId)) })));
}

export async function forgetAllReports() {
  await editReports(() => ({}));
  await photoFiles.clear();
  // `earlyEdits` is still set if the storage could not be read. Removing the reports may work all the same.
  if (earlyEdits) await withStorageTimeout(storedKeys.rentalReports.remove());
}

const photosIn = (some: StoredReports) =>
  Object.values(some).flatMap(({ photos = [] }) => photos.map(({ name }) => name));

const isEmpty = ({ photos = [], ...report }: StoredReport) =>
  photos.length === 0 && Object.values(report).every(value => value === undefined);
