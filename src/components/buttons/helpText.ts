import SessionStore from '@/store/SessionStore';

/** The bank's help text of a field, "fci.minOperTime" reaching into a group; empty when it sent none. */
export function helpText(fieldName: string): string {
  let node: unknown = SessionStore.help;
  for (const name of fieldName.split('.')) node = Object(node)[name];
  return typeof node === 'string' ? node : '';
}
