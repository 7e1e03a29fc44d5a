import SessionStore from '@/store/SessionStore';

/** Returns the bank's help text for a key like "loans" or "fci.minOperTime", or an empty text if there is none. */
export function helpText(fieldName: string): string {
  let node: unknown = SessionStore.help;
  for (const name of fieldName.split('.')) node = Object(node)[name];
  return typeof node === 'string' ? node : '';
}
