type ProcedureError = {
  message: string;
  /** Missing when the server was never reached. */
  data?: { code?: string; httpStatus?: number; cause?: { statusCode?: number } | null } | null;
};

function read(error: unknown): ProcedureError {
  return error instanceof Error ? error : { message: String(error) };
}

const conflictTexts = {
  startRental: 'already being started',
  endRental: 'already being processed',
};

/** The server is already doing what was asked: nothing has gone wrong for the rider. */
export function isConflict(procedure: keyof typeof conflictTexts, error: unknown) {
  const { message, data } = read(error);
  return (
    data?.code === 'CONFLICT' ||
    data?.cause?.statusCode === 409 ||
    message.includes(conflictTexts[procedure])
  );
}

/** Asking again cannot help; after a fault, too many requests or a lapsed sign-in it may. */
export function isLastingRefusal(error: unknown) {
  const { data } = read(error);
  const status = data?.cause?.statusCode ?? data?.httpStatus ?? 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}

/** Splits "[CARD_DECLINED] Your card was declined" into its type and its text. */
export function readStartError(error: unknown) {
  const { message } = read(error);
  const [, type, text] = /^\[([^\]]+)\][ \t]*(.*)$/.exec(message) ?? [];
  return type && text !== undefined ? { type, text } : { type: 'UNKNOWN_ERROR', text: message };
}

/** What is wrong with an edited profile: the first of the listed issues, if there is a list. */
export function readProfileError(error: unknown): string {
  const { message } = read(error);
  try {
    const issues: unknown = JSON.parse(message);
    const [first] = Array.isArray(issues) ? (issues as { message?: unknown }[]) : [];
    return typeof first?.message === 'string' ? first.message : message;
  } catch {
    return message;
  }
}

const joinErrors = ['invalid_email', 'duplicate', 'bad_password'] as const;

/** Why a membership could not be joined, where the server says so. */
export function readJoinError(error: unknown) {
  const { message } = read(error);
  return joinErrors.find(reason => message.includes(reason));
}

/** The rider typed a wrong code; any other error means that the check itself failed. */
export function isWrongEmailCode(error: unknown) {
  return read(error).message.includes('invalid_value');
}

export type ScanError =
  /** The operator's own title and message; either may be empty. */
  | { kind: 'hibernating'; title: string; message: string }
  | { kind: 'incomplete'; missingPart: string }
  | { kind: 'other'; message: string };

/** Reads the `error` of a scanned code. */
export function readScanError(error: string): ScanError {
  const [, first = '', second] = error.split('|#|');
  if (error.includes('HARDWARE_MISSING_CHILD|#|'))
    return { kind: 'incomplete', missingPart: first };
  if (error.includes('SYSTEM_IN_HIBERNATION|#|') && second !== undefined) {
    return { kind: 'hibernating', title: first, message: second };
  }
  return { kind: 'other', message: error };
}
