import { bankAddress } from './bankAddress';

// The practice bank replaces the outside services: it records their events and keeps their data. Only builds with
// `EXPO_PUBLIC_PRACTICE_BANK` use it; in all others these services do nothing.

/** The URL of the practice bank's front page and control API; `undefined` if this build doesn't use the bank. */
export const practiceBankUrl =
  process.env.EXPO_PUBLIC_PRACTICE_BANK === 'true' ? `${bankAddress}/sandbox` : undefined;

/** By how many milliseconds the practice bank's clock, which can be moved, is ahead of this device's. */
let ahead = 0;
export const practiceNow = () => new Date(Date.now() + ahead);

/** Calls the practice bank's control API. Throws if this build doesn't use it, like a service that can't be reached. */
export async function askPracticeBank<Answer = void>(
  path: string,
  method = 'GET',
  body?: object,
): Promise<Answer> {
  if (!practiceBankUrl) throw new Error('No practice bank');
  const answer = await fetch(practiceBankUrl + path, {
    method,
    ...(body && { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) }),
  });
  ahead = Date.parse(answer.headers.get('Date') ?? '') - Date.now() || 0;
  if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status}`);
  return answer.status === 204 ? (undefined as Answer) : answer.json();
}

/** Records an event of an outside service at the practice bank. Nothing waits for it, and failures are ignored. */
export function report(sink: string, name: string, params: Record<string, unknown> = {}): void {
  if (practiceBankUrl) void askPracticeBank('/events', 'POST', { sink, name, params }).catch(() => undefined);
}
