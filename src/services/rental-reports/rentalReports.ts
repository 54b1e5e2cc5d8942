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
 * What riders have reported for their rentals, stored for when they go back or close the app. A report,
 * and its promise of no charge, expires after 15 minutes, or if a lock failed to open, once it opens.
 */
export const rentalReports = {
  /** The report without what has expired. */
  async get(rentalGid: string) {
    return withoutExpired(await readReport(rentalGid));
  },

  /** Merges into the stored report. Missing and false fields change nothing, and the first source stays. */
  async add(rentalGid: string, report: RentalReport) {
    const changes = Object.entries(report).filter(
      ([, value]) => value !== undefined && value !== false,
    );
    const reportedAt = Date.now();
    await editReport(rentalGid, stored => {
      const before = withoutExpired(stored);
      const source = before.source && { source: before.source };
      return { ...before, ...Object.fromEntries(changes), ...source, reportedAt };
    });
  },

  /** For a lock that opens after it had failed to. A return under way stays free, a ride is charged. */
  async setLockOpened(rentalGid: string, during: 'ride' | 'return') {
    const reportedAt = Date.now();
    await editReport(rentalGid, stored => {
      if (!stored.bleUnlockFailed) return stored;
      if (during === 'ride') return expire(stored);
      return { ...stored, bleUnlockFailed: undefined, reportedAt };
    });
  },

  /** Removes a damage with its photos, for a rider who has checked the hull again and found none. */
  async takeBackDamage(rentalGid: string) {
    await editReport(rentalGid, stored => {
      // A damage in an expired report was found long before this return: it stays.
      if (!withoutExpired(stored).damageReportCompleted) return stored;
      const { photos, damageReportCompleted: _, damageNote: _note, ...others } = stored;
      return {
        ...(hasReport(others) && others),
        photos: photos?.filter(({ category }) => !isDamagePhoto(category)),
      };
    });
  },

  /** When the rider signs out. */
  forgetAll: forgetAllReports,
};

function withoutExpired(report: StoredReport): StoredReport {
  const { bleUnlockFailed, reportedAt = 0 } = report;
  return bleUnlockFailed || isRecent(reportedAt) ? report : expire(report);
}

/**
 * Keeps what never expires: the operator must hear of every damage, and a return that takes long still
 * needs the URL of the photo that it has uploaded.
 */
const expire = ({ photos, damageNote, earlyEndPhotoUrl }: StoredReport): StoredReport => ({
  photos,
  damageNote,
  earlyEndPhotoUrl,
});

export const isDamagePhoto = (category = '') => category.startsWith('damage_');

/** Whether the rider has reported a problem or checked the hull, not only taken photos. */
export function hasReport({ earlyEndReported, damageReportCompleted }: RentalReport) {
  return Boolean(earlyEndReported || damageReportCompleted);
}
