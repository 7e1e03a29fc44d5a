import { getText } from '@/i18n/getText';
import type { PictureName } from '@/theme/drawings/DrawingName';

/** How an account is called by its currency, and its small picture. One in an unknown currency bears its code. */
export function accountLook(currency: string): { title: string; didi: PictureName } {
  if (currency === 'ARS') return { title: getText('accountMovements.ARSAccount'), didi: 'ars' };
  if (currency === 'USD') return { title: getText('accountMovements.USDAccount'), didi: 'usa' };
  return { title: currency, didi: 'cuentas' };
}
