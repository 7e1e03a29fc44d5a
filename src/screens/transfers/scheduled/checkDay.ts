import { getText } from '@/i18n/getText';
import { showErrorSheet } from '@/store/showErrorSheet';

import { firstDay } from './firstDay';

/** Returns whether a chosen day is still in the future, since midnight may have passed. If not, shows an error. */
export function checkDay(day: string): boolean {
  if (day >= firstDay()) return true;
  showErrorSheet({
    title: getText('transfers.errors.titleScheduled'),
    subtitle: getText('transfers.errors.dayHasCome'),
  });
  return false;
}
