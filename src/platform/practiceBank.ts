import { bankAddress } from './bankAddress';

// The practice bank stands in for the outside services: it records what they are told and keeps their data. Only
// a build whose settings name it talks to it; in any other these services are silent.
const doors = process.env.EXPO_PUBLIC_PRACTICE_BANK === 'true' ? `${bankAddress}/sandbox` : undefined;

/** A page of the practice bank, if this build has one. */
export const practicePage = (path: string): string | undefined => doors && doors + path;

/** Its clock can be moved: so far it is ahead of this one. */
let ahead = 0;
export const practiceNow = () => new Date(Date.now() + ahead);

/** Asks one of its doors. Fails without a practice bank, as a service would that can't be reached. */
export async function askPracticeBank<Answer = void>(
  path: string,
  method = 'GET',
  body?: object,
): Promise<Answer> {
  if (!doors) throw new Error('No practice bank');
  const answer = await fetch(doors + path, {
    method,
    ...(body && { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) }),
  });
  ahead = Date.parse(answer.headers.get('Date') ?? '') - Date.now() || 0;
  if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status}`);
  return answer.status === 204 ? (undefined as Answer) : answer.json();
}

/** Passes on what a service was told. Nobody waits for it, and its failure is nobody's. */
export function report(sink: string, name: string, params: Record<string, unknown> = {}): void {
  if (doors) void askPracticeBank('/events', 'POST', { sink, name, params }).catch(() => undefined);
}
