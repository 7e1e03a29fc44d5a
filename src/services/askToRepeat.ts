import { getText } from '@/i18n/getText';
import { ask } from '@/utils/ask';
import { orderEnded } from '@/utils/bankNews';

/**
 * Asks customers who seem to repeat an order whether they want to; `text` says why. Also refreshes the pages, which may
 * not show the first order yet. `isUnsure`: it may still be on its way to the bank.
 */
export function askToRepeat(text: string, { isUnsure = false } = {}): Promise<boolean> {
  orderEnded({ isUnsure });
  return ask({ title: getText('lostAnswer.another'), text, yes: getText('lostAnswer.goOn') });
}
