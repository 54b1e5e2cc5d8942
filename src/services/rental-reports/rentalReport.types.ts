/** Where a rider has reported something: at the start of a rental, in the check after it, or at its end. */
export const reportSources = ['startRental', 'startRentalCheck', 'endRental'] as const;
export type ReportSource = (typeof reportSources)[number];

export type RentalReport = {
  /** The part of the app from which the rider's first report came. */
  source?: ReportSource;
  /** The rider has said what was wrong. This report is sent with the request that ends the rental. */
  earlyEndReported?: boolean;
  earlyEndTags?: string[];
  earlyEndNote?: string;
  /** Whole seconds from the start of the rental to the report. */
  earlyEndDuration?: number;
  /** The rental is free: the rider has reported the problem in time. */
  noCharge?: boolean;
  /** The lock has not opened since the start, as far as the app knows. */
  bleUnlockFailed?: boolean;
  /** The rider has found a damage, or has checked the hull for this return. */
  damageReportCompleted?: boolean;
  damageNote?: string;
};

export type ReportPhotoCategory =
  | 'early_end_photo'
  | `${'hull' | 'damage'}_photo_${'start' | 'end'}`
  | `start_issue_${string}`
  /** The rider's things in a locker. */
  | `noke_${'start' | 'mid'}_rental`;

/** A photo that stays on the phone until it is uploaded. */
export type StoredPhoto = {
  /** Missing for the photo of the returned unit. */
  category?: ReportPhotoCategory;
  note?: string;
  /** How the returned unit looks. */
  condition?: { tag?: string; note?: string };
  /** Its name in `photoFiles`, or the original file's URI if copying it has failed. */
  name: string;
};

/** What the phone stores for one rental. */
export type StoredReport = RentalReport & {
  /** In milliseconds since 1970. */
  reportedAt?: number;
  /** For another try to end the rental: the photo itself is deleted from the phone after its upload. */
  earlyEndPhotoUrl?: string;
  photos?: StoredPhoto[];
};
