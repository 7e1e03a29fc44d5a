import type { CardTypes } from '@/constants/EnumWallet';
import { getText } from '@/i18n/getText';

/** Returns the kind of a card, as in "Débito Visa". */
export const cardLabel = (type: CardTypes): string =>
  getText(type === 'CREDIT' ? 'modo.creditAmex' : 'modo.debitVisa').replace('| ', '');
