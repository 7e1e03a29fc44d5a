import { getText } from '@/i18n/getText';

/** Returns days such as "1,3,5" in words. "1" is Monday. */
export function textForDays(days: string): string {
  const all = getText('promotionDays.names');
  const parts = days.split(',');
  if (parts.length === all.length) return getText('promotionDays.every');
  const names = parts.map((part) => all[Number(part) - 1] ?? '');
  const last = names.pop() ?? '';
  return names.length > 0 ? `${names.join(' ')} y ${last}` : last;
}
