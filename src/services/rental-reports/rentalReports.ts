import { isRecent } from './isRecent';
import type { RentalReport, StoredReport } from './rentalReport.types';
import { editReport, forgetAllReports, readReport } from './storedReports';

export const unlockFailedReport: RentalReport = {
  bleUnlockFailed: true,
  earlyEndReported: true,
  earlyEndTags: ['failed_to_unlock'],
  earlyEndNote: 'BLE unlock failed during start rental',
  noCharge: true,
  source: 'startRental',
};

/**
 * What riders have reported for their rentals. The phone stores it for riders who leave the return or close
 * the app. A report that the lock did not open lasts at least until it opens, all others for 15 minutes.
 */
export const rentalReports = {
  async get(rentalGid: string) {
    return withoutExpired(await readReport(rentalGid));
  },

  /** Merges `report` into the stored one. Its missing and false fields change nothing. */
  async add(rentalGid: string, report: RentalReport) {
    const changes = Object.entries(report).filter(
      ([, value]) => value !== undefined && value !== false,
    );
    const reportedAt = Date.now();
    await editReport(rentalGid, stored => {
      const before = withoutExpired(stored);
      const source = before.source ?? report.source;
      // Leaves out an unknown source: `undefined` would replace the source in the return's route
      // parameters.
      return { ...before, ...Object.fromEntries(changes), ...(source && { source }), reportedAt };
    });
  },

  /** Records that the lock has opened, if it has counted as unopened until now. */
  async setLockOpened(rentalGid: string, during: 'ride' | 'return') {
    const reportedAt = Date.now();
    await editReport(rentalGid, stored => {
      if (!stored.bleUnlockFailed) return stored;
      // The rider can use the unit now, so the rental is no longer free.
      if (during === 'ride') return keepLastingParts(stored);
      // The rider is already returning the unit, so the rental stays free.
      return { ...stored, bleUnlockFailed: undefined, reportedAt };
    });
  },

  /** Removes a reported damage and its photos: the rider has checked the hull again and found none. */
  async takeBackDamage(rentalGid: string) {
    await editReport(rentalGid, stored => {
      // The damage in an expired report was found long before this return, so it stays reported.
      if (!withoutExpired(stored).damageReportCompleted) return stored;
      const others = { ...stored, damageReportCompleted: undefined, damageNote: undefined };
      return {
        ...(stored.earlyEndReported && others),
        photos: stored.photos?.filter(({ category }) => !isDamagePhoto(category)),
      };
    });
  },

  /** For riders who delete their account. */
  forgetAll: forgetAllReports,
};

function withoutExpired(report: StoredReport): StoredReport {
  const { bleUnlockFailed, reportedAt = 0 } = report;
  return bleUnlockFailed || isRecent(reportedAt) ? report : keepLastingParts(report);
}

/**
 * Drops what expires. The photos and the note stay, since the operator must hear of every damage, and the
 * URL stays for a return that takes longer than 15 minutes.
 */
function keepLastingParts({ photos, damageNote, earlyEndPhotoUrl }: StoredReport): StoredReport {
  return { photos, damageNote, earlyEndPhotoUrl };
}

export const isDamagePhoto = (category = '') => category.startsWith('damage_');

/**
 * Whether the rider has reported a problem, or has checked the hull of a kayak. Photos alone are no report.
 */
export function hasReport({ earlyEndReported, damageReportCompleted }: RentalReport) {
  return Boolean(earlyEndReported || damageReportCompleted);
}
