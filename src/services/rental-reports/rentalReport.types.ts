/** Where a rider has reported something: at the start of a rental, in the check after it, or at its end. */
export const reportSources = ['startRental', 'startRentalCheck', 'endRental'] as const;
export type ReportSource = (typeof reportSources)[number];

/** What a rider has reported for a rental. */
export type RentalReport = {
  /** Where it was reported first. */
  source?: ReportSource;
  /** The rider has said what was wrong; the ending sends it along. */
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

/** A photo that waits on the phone until the server has it. */
export type KeptPhoto = {
  /** Missing for the photo of the returned unit. */
  category?: ReportPhotoCategory;
  note?: string;
  /** How that unit looks. */
  condition?: { tag?: string; note?: string };
  /** Where `photoShelf` has it; its address on a phone that could not keep it. */
  name: string;
};

/** All that the phone keeps of one rental. */
export type KeptReport = RentalReport & {
  /** In milliseconds since 1970. */
  reportedAt?: number;
  /** Where the server has the photo of an early end, once it was sent. */
  earlyEndPhotoUrl?: string;
  photos?: KeptPhoto[];
};
