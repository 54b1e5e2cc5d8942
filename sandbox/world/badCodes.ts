/** A QR code for trying the scanner: the server refuses it, or answers late, never or with nothing. */
export type BadCode = {
  /** What the link in the QR code ends with. */
  id: string;
  /** The code of the unit that is answered besides the error. */
  unitCode?: string;
  error?: string;
  answers?: 'empty' | 'slowly' | 'never';
};

export function createBadCodes(): BadCode[] {
  const unitCode = 'kayak';
  return [
    { id: 'broken', unitCode, error: 'This kayak is being repaired.' },
    { id: 'closed', unitCode, error: 'SYSTEM_IN_HIBERNATION|#|Winter break|#|Back in April.' },
    { id: 'closed-untold', unitCode, error: 'SYSTEM_IN_HIBERNATION|#||#|' },
    { id: 'closed-cut-off', unitCode, error: 'SYSTEM_IN_HIBERNATION|#|Winter break' },
    { id: 'no-lock', unitCode, error: 'HARDWARE_MISSING_CHILD|#|lock' },
    { id: 'no-unit', error: 'This code is not in use yet.' },
    { id: 'empty-answer', answers: 'empty' },
    { id: 'slow-answer', unitCode, answers: 'slowly' },
    { id: 'no-answer', answers: 'never' },
  ];
}
