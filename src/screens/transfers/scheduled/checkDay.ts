import { getText } from '@/i18n/getText';
import { showErrorSheet } from '@/store/showErrorSheet';

import { firstDay } from './firstDay';

/** Whether a chosen day is still to come: midnight may have passed since. If not, tells the customer. */
export function checkDay(day: string): boolean {
  if (day >= firstDay()) return true;
  showErrorSheet({
    title: getText('transfers.errors.titleScheduled'),
    subtitle: getText('transfers.errors.dayHasCome'),
  });
  return false;
}
