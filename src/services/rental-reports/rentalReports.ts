import { isRecent } from './isRecent';
import { changeReport, forgetAllReports, readReport } from './keptReports';
import type { KeptReport, RentalReport } from './rentalReport.types';

export const neverOpened: RentalReport = {
  bleUnlockFailed: true,
  earlyEndReported: true,
  earlyEndTags: ['failed_to_unlock'],
  earlyEndNote: 'BLE unlock failed during start rental',
  noCharge: true,
  source: 'startRental',
};

/**
 * What riders have reported for their rentals, kept on the phone for whoever goes back or closes the
 * app. A report, and the promise of no charge that came with it, lasts as long as its reason: a lock
 * that never opened counts until it opens, anything else for the return that follows at once.
 */
export const rentalReports = {
  /** What counts now. */
  async of(rentalGid: string) {
    return whatCounts(await readReport(rentalGid));
  },

  /** Adds to what is known. What is missing or false changes nothing, and the first source stays. */
  async add(rentalGid: string, report: RentalReport) {
    const news = Object.entries(report).filter(
      ([, value]) => value !== undefined && value !== false,
    );
    const reportedAt = Date.now();
    await changeReport(rentalGid, known => {
      const before = whatCounts(known);
      const source = before.source && { source: before.source };
      return { ...before, ...Object.fromEntries(news), ...source, reportedAt };
    });
  },

  /**
   * The lock that had never opened has opened late. A return that is under way stays free. A ride costs
   * what it costs.
   */
  async setLockOpened(rentalGid: string, during: 'ride' | 'return') {
    const reportedAt = Date.now();
    await changeReport(rentalGid, known => {
      if (!known.bleUnlockFailed) return known;
      if (during === 'ride') return whatStays(known);
      return { ...known, bleUnlockFailed: undefined, reportedAt };
    });
  },

  /** The rider has looked again, and found the hull sound. */
  async takeBackDamage(rentalGid: string) {
    await changeReport(rentalGid, known => {
      // One found long before this return is not taken back by it.
      if (!whatCounts(known).damageReportCompleted) return known;
      const { photos, damageReportCompleted: _, damageNote: _note, ...others } = known;
      return {
        ...(isReported(others) && others),
        photos: photos?.filter(({ category }) => !isOfDamage(category)),
      };
    });
  },

  /** When the rider signs out. */
  forgetAll: forgetAllReports,
};

function whatCounts(known: KeptReport): KeptReport {
  const { bleUnlockFailed, reportedAt = 0 } = known;
  return bleUnlockFailed || isRecent(reportedAt) ? known : whatStays(known);
}

/**
 * The operator has to hear of a damage, however long the rider has gone on since. The photo of an early
 * end may be sent before a return that takes long is over.
 */
const whatStays = ({ photos, damageNote, earlyEndPhotoUrl }: KeptReport): KeptReport => ({
  photos,
  damageNote,
  earlyEndPhotoUrl,
});

export const isOfDamage = (category = '') => category.startsWith('damage_');

/** Whether there is more than a photo for the return that is under way. */
export function isReported({ earlyEndReported, damageReportCompleted }: RentalReport) {
  return Boolean(earlyEndReported || damageReportCompleted);
}
