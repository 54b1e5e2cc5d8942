import { serverInTime, LONGEST_WAIT_MS, NoAnswer } from './inTime';

/** With the tries after quick failures, a rider who waits for a screen is told within half a minute. */
const LONGEST_READ_MS = 20_000;

/**
 * One request with its whole answer, or `NoAnswer`. A request that is given up ends: a phone keeps
 * only a few open to one server, and dead ones would hold up every later one.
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
    const reply = await serverInTime(send(), longestWaitMs);
    return { ...reply, json: <Answer>() => parse(reply.text) as Answer };
  } catch (error) {
    connection.abort();
    throw error instanceof NoAnswer ? error : new NoAnswer('failure', error);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    // A page of somebody on the way, such as a station's Wi-Fi that wants a sign-in.
    throw new NoAnswer('failure', error);
  }
}
