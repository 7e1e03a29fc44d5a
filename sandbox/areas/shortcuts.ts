import type { ShortcutItem } from '../../src/services/ShortcutsService.types.ts';
import { area } from '../frame/area.ts';
import { listOf } from '../frame/listOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

type Shortcut = Omit<ShortcutItem, 'imageUrl' | 'positionIndex'> & { icon: string };

const first = (): Shortcut[] => [
  { actionType: 'transfers', description: 'Transferir', icon: 'arrows-left-right', enabled: true },
  { actionType: 'add_money', description: 'Ingresar\ndinero', icon: 'hand-coins', enabled: true },
  { actionType: 'cash_extractions', description: 'Extracción\nsin tarjeta', icon: 'money', enabled: true },
  { actionType: 'pmc', description: 'Pagar\nservicios', icon: 'lightbulb', enabled: true },
  {
    actionType: 'coin_transactions',
    description: 'Operaciones de\ncambio',
    icon: 'currency-circle-dollar',
    enabled: false,
  },
  {
    actionType: 'fixed_terms_simulate',
    description: 'Plazo fijo',
    icon: 'piggy-bank',
    enabled: false,
    newAction: true,
  },
];

type Saved = Pick<ShortcutItem, 'actionType' | 'enabled' | 'positionIndex'>;

/** The quick operations of each customer, in the customer's order. */
export const shortcuts = area<PerCustomer<Shortcut[]>>({
  start: perCustomer(first),
  routes: {
    'GET api/v1/useractions': (call, of): ShortcutItem[] =>
      of(call.customer).map(({ icon, ...shortcut }, positionIndex) => ({
        ...shortcut,
        positionIndex,
        imageUrl: call.picture('icon', icon),
      })),

    'PUT api/v1/useractions': (call, of) => {
      const known = of(call.customer);
      const list = listOf(call.body<Saved[]>() as Saved[]);
      const places = list.map(({ positionIndex }) => positionIndex);
      const types = new Set(list.map(({ actionType }) => actionType));
      const isWhole = list.length === known.length && known.every(({ actionType }) => types.has(actionType));
      if (!isWhole || places.some((place, index) => place !== index))
        throw new Refusal(422, 'USER_ACTIONS_INVALID', 'La lista de acciones no es válida');
      known.sort(
        (a, b) =>
          list.findIndex((saved) => saved.actionType === a.actionType) -
          list.findIndex((saved) => saved.actionType === b.actionType),
      );
      for (const [index, shortcut] of known.entries()) shortcut.enabled = list[index]?.enabled === true;
    },

    'PUT api/v1/useractions/uncheck-new-actions': (call, of) => {
      for (const shortcut of of(call.customer)) shortcut.newAction = false;
    },
  },
});
