import { table } from './frame/table.ts';

export type Shop = {
  name: string;
  icon: string;
  /** Without one, whoever pays says how much. */
  amount?: number;
  status?: 'PENDING' | 'UNSUPPORTED';
};

/**
 * Who can be paid, by the code's text: "lumo-qr:cafe". What follows a further ":" tells one ticket from the next,
 * because a code with an amount is good for one payment.
 */
export const shops = table<Shop>({
  cafe: { name: 'Café Los Tilos', icon: 'coffee', amount: 4_800 },
  supermercado: { name: 'Supermercado El Molino', icon: 'shopping-cart', amount: 38_250.5 },
  feria: { name: 'Feria del Parque', icon: 'storefront' },
  lento: { name: 'Kiosco 24', icon: 'clock', amount: 1_900, status: 'PENDING' },
  prueba: { name: 'Comercio de Prueba', icon: 'flask' },
  peaje: { name: 'Autopista del Sur', icon: 'road-horizon', status: 'UNSUPPORTED' },
});

/** Whose code it is, if it is one to pay with. */
export function shopOf(qr: string): Shop | undefined {
  const [, name = ''] = /^lumo-qr:(\w+)/.exec(qr) ?? [];
  return shops[name];
}
