import { LONGEST_WAIT_MS, NoAnswerError, withServerTimeout } from './withTimeout';

/** Shorter than for other requests: reads are retried, and riders should see an error within 30 seconds. */
const LONGEST_READ_MS = 20_000;

/**
 * Fetches the whole answer, whatever its status, or throws a `NoAnswerError`. A timeout also aborts
 * the request: phones keep few connections to one server open, and a dead one would block the next.
 */
export async function request(
  address: string,
  options: RequestInit = {},
  longestWaitMs = (options.method ?? 'GET') === 'GET' ? LONGEST_READ_MS : LONGEST_WAIT_MS,
) {
  const connection = new AbortController();

  async function send() {
    const response = await fetch(address, { ...options, signal: connection.signal });
    const { ok, status, statusText } = response;
    return { ok, status, statusText, text: await response.text() };
  }

  try {
    const reply = await withServerTimeout(send(), longestWaitMs);
    return { ...reply, json: <Answer>() => parseJson(reply.text) as Answer };
  } catch (error) {
    connection.abort();
    throw error instanceof NoAnswerError ? error : new NoAnswerError('failure', error);
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // Most likely not our server's answer but the sign-in page of a public Wi-Fi.
    throw new NoAnswerError('failure', error);
  }
}
