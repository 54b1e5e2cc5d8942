/** What a rider has reported for a rental. */
export type RentalReport = {
  /** The flow in which it was reported first: "startRental" leads back to the scan tab. */
  source?: string;
  /** The rider has said what was wrong; the ending sends it along. */
  earlyEndReported?: boolean;
  earlyEndTags?: string[];
  earlyEndNote?: string;
  /** Whole seconds from the start to the report. Missing in a report of the start itself. */
  earlyEndDuration?: number;
  /** The rider was told that this rental costs nothing. */
  noCharge?: boolean;
  /** The lock never opened at the start. */
  bleUnlockFailed?: boolean;
  /** A damage was found, or the hull was checked for this return. */
  damageReportCompleted?: boolean;
  damageNote?: string;
};

export type ReportPhotoCategory =
  | 'early_end_photo'
  | 'hull_photo_end'
  | 'damage_photo_start'
  | 'damage_photo_end';

/** A photo that waits on the phone until the server has it. */
export type ReportPhoto = {
  /** Missing for the photo of the returned unit. */
  category?: ReportPhotoCategory;
  note?: string;
  /** How that unit looks. */
  condition?: { tag?: string; note?: string };
  /** Where `photoShelf` has it; its address on a phone that could not keep it. */
  name: string;
  /** Where the server keeps it, once it was sent; empty when the server did not say. */
  link?: string;
};

export type KeptReport = RentalReport & {
  photos?: ReportPhoto[];
  /** In milliseconds since the epoch. */
  reportedAt?: number;
};
