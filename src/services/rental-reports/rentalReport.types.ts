/** Where a rider has reported something: at the start of a rental, in the check after it, or at its end. */
export const reportSources = ['startRental', 'startRentalCheck', 'endRental'] as const;
export type ReportSource = (typeof reportSources)[number];

/** What a rider has reported for a rental. */
export type RentalReport = {
  /** Where it was reported first. */
  source?: ReportSource;
  /** The rider has said what was wrong. It is sent with the request that ends the rental. */
  earlyEndReported?: boolean;
  earlyEndTags?: string[];
  earlyEndNote?: string;
  /** Whole seconds from the start to the report. Missing in a report of the start itself. */
  earlyEndDuration?: number;
  /** It was reported in time to cost nothing. */
  noCharge?: boolean;
  /** The lock never opened at the start. */
  bleUnlockFailed?: boolean;
  /** A damage was found, or the hull was checked for this return. */
  damageReportCompleted?: boolean;
  damageNote?: string;
};

export type ReportPhotoCategory =
  | 'early_end_photo'
  | `${'hull' | 'damage'}_photo_${'start' | 'end'}`
  | `start_issue_${string}`
  /** The inside of a closed locker. */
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

/** All that the phone stores for one rental. */
export type StoredReport = RentalReport & {
  /** In milliseconds since 1970. */
  reportedAt?: number;
  /** The URL of the early end's photo, once it was uploaded. */
  earlyEndPhotoUrl?: string;
  photos?: StoredPhoto[];
};
