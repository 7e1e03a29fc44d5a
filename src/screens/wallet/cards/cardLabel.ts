import type { CardTypes } from '@/constants/EnumWallet';
import { getText } from '@/i18n/getText';

/** "Débito Visa" */
export const cardLabel = (type: CardTypes): string =>
  getText(type === 'CREDIT' ? 'modo.creditAmex' : 'modo.debitVisa').replace('| ', '');
