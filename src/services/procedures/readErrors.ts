type ProcedureError = {
  message: string;
  /** Missing when the server was never reached. */
  data?: { code?: string; httpStatus?: number; cause?: { statusCode?: number } | null } | null;
};

function asProcedureError(error: unknown): ProcedureError {
  return error instanceof Error ? error : { message: String(error) };
}

const conflictTexts = {
  startRental: 'already being started',
  endRental: 'already being processed',
};

/** Whether the server refused because it is already working on the same request. */
export function isConflict(procedure: keyof typeof conflictTexts, error: unknown) {
  const { message, data } = asProcedureError(error);
  return (
    data?.code === 'CONFLICT' ||
    data?.cause?.statusCode === 409 ||
    message.includes(conflictTexts[procedure])
  );
}

/** Whether a retry is pointless. After an expired sign-in, a timeout or too many requests, it may help. */
export function isPermanentRefusal(error: unknown) {
  const { data } = asProcedureError(error);
  const status = data?.cause?.statusCode ?? data?.httpStatus ?? 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}

/** Splits "[CARD_DECLINED] Your card was declined" into its type and its text. */
export function readStartError(error: unknown) {
  const { message } = asProcedureError(error);
  const [, type, text] = /^\[([^\]]+)\][ \t]*(.*)$/.exec(message) ?? [];
  return type && text !== undefined ? { type, text } : { type: 'UNKNOWN_ERROR', text: message };
}

/** The text for a refused profile: the message or, if that is a JSON list of issues, the first issue's. */
export function readProfileError(error: unknown): string {
  const { message } = asProcedureError(error);
  try {
    const issues: unknown = JSON.parse(message);
    const [first] = Array.isArray(issues) ? (issues as { message?: unknown }[]) : [];
    return typeof first?.message === 'string' ? first.message : message;
  } catch {
    return message;
  }
}

const joinErrors = ['invalid_email', 'duplicate', 'bad_password'] as const;

/** Why a membership could not be joined, if the server gives a known reason. */
export function readJoinError(error: unknown) {
  const { message } = asProcedureError(error);
  return joinErrors.find(reason => message.includes(reason));
}

/** Whether the rider typed a wrong code. Any other error means that the check itself failed. */
export function isWrongEmailCode(error: unknown) {
  return asProcedureError(error).message.includes('invalid_value');
}

export type ScanError =
  /** The operator's own title and message; either may be empty. */
  | { kind: 'hibernating'; title: string; message: string }
  | { kind: 'incomplete'; missingPart: string }
  | { kind: 'other'; message: string };

/** Reads the `error` that `processQrCode` answers with. */
export function readScanError(error: string): ScanError {
  const [, first = '', second] = error.split('|#|');
  if (error.includes('HARDWARE_MISSING_CHILD|#|')) {
    return { kind: 'incomplete', missingPart: first };
  }
  if (error.includes('SYSTEM_IN_HIBERNATION|#|') && second !== undefined) {
    return { kind: 'hibernating', title: first, message: second };
  }
  return { kind: 'other', message: error };
}
