import { getText } from '@/i18n/getText';
import type { PictureName } from '@/theme/drawings/DrawingName';

/** Returns an account's title and picture by its currency. An unknown currency's code is the title. */
export function accountLook(currency: string): { title: string; didi: PictureName } {
  if (currency === 'ARS') return { title: getText('accountMovements.ARSAccount'), didi: 'ars' };
  if (currency === 'USD') return { title: getText('accountMovements.USDAccount'), didi: 'usa' };
  return { title: currency, didi: 'cuentas' };
}
