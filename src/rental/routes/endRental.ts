import { flag, id, list, longRoute, number, text } from './longRoute';

/** The report of a rider who ends early; the ending sends it along. */
export type EarlyEnd = {
  earlyEndReported?: boolean;
  earlyEndTags?: string[];
  earlyEndNote?: string;
  /** A local file, uploaded just before the rental ends. */
  earlyEndPhotoUri?: string;
  /** Whole seconds from the start to the report. */
  earlyEndDuration?: number;
  /** The rider is told that this rental costs nothing. */
  noCharge?: boolean;
};

export const earlyEndForms = {
  earlyEndReported: flag,
  earlyEndTags: list,
  earlyEndNote: text,
  earlyEndPhotoUri: text,
  earlyEndDuration: number,
  noCharge: flag,
};

/** The part of a screen's values that it hands on as it came. */
export function earlyEndOf(params: EarlyEnd): EarlyEnd {
  const { earlyEndReported, earlyEndTags, earlyEndNote, earlyEndPhotoUri } = params;
  const { earlyEndDuration, noCharge } = params;
  return {
    earlyEndReported,
    earlyEndTags,
    earlyEndNote,
    earlyEndPhotoUri,
    earlyEndDuration,
    noCharge,
  };
}

export type EndRentalParams = EarlyEnd & {
  /** The rental's gid. */
  id: string;
  /** The flow that leads here: "startRental" goes back to the scan tab in place of the receipt. */
  source?: string;
  /** The lock never opened at the start. */
  bleUnlockFailed?: boolean;
  damageReportCompleted?: boolean;
  noDamageConfirmed?: boolean;

  /** The photo of a hull without damage: its signed address, local file, image id and category. */
  reportPhotoURL?: string;
  compressedReportPhotoURL?: string;
  reportPhotoId?: string;
  reportPhotoCategory?: string;

  /** The photo of a damage, likewise. */
  damagePhotoUrl?: string;
  compressedDamagePhoto?: string;
  damagePhotoId?: string;
  damagePhotoCategory?: string;
  damageNote?: string;
};

export const endRentalRoute = longRoute<EndRentalParams>('/endRental/[id]', {
  id,
  source: text,
  ...earlyEndForms,
  bleUnlockFailed: flag,
  damageReportCompleted: flag,
  noDamageConfirmed: flag,
  reportPhotoURL: text,
  compressedReportPhotoURL: text,
  reportPhotoId: text,
  reportPhotoCategory: text,
  damagePhotoUrl: text,
  compressedDamagePhoto: text,
  damagePhotoId: text,
  damagePhotoCategory: text,
  damageNote: text,
});
