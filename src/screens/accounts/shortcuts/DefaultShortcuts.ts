import { PICTURES_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';
import type { ShortcutItem } from '@/services/ShortcutsService.types';

/** The shortcuts to show while the customer's own can't be loaded. They are never saved. */
export const DefaultShortcuts: ShortcutItem[] = [
  {
    positionIndex: 0,
    actionType: 'transfers',
    description: getText('shortcuts.transfer'),
    imageUrl: `${PICTURES_URL}transferencias.png`,
    enabled: true,
  },
  {
    positionIndex: 1,
    actionType: 'coin_transactions',
    description: getText('shortcuts.buyDolars'),
    imageUrl: `${PICTURES_URL}divisas.png`,
    enabled: true,
  },
  {
    positionIndex: 2,
    actionType: 'pmc',
    description: getText('shortcuts.payServices'),
    imageUrl: `${PICTURES_URL}pagar.png`,
    enabled: true,
  },
];
