import { table } from './frame/table.ts';

export type Shop = {
  name: string;
  icon: string;
  /** The price in pesos. If there is none, the customer enters the amount. */
  amount?: number;
  status?: 'PENDING' | 'UNSUPPORTED';
};

/**
 * The shops that can be paid by QR code, by the name in the code's text: "lumo-qr:cafe". A code with an amount is valid
 * for one payment. Any text after another ":" makes it a new code: "lumo-qr:cafe:2".
 */
export const shops = table<Shop>({
  cafe: { name: 'Café Los Tilos', icon: 'coffee', amount: 4_800 },
  supermercado: { name: 'Supermercado El Molino', icon: 'shopping-cart', amount: 38_250.5 },
  feria: { name: 'Feria del Parque', icon: 'storefront' },
  lento: { name: 'Kiosco 24', icon: 'clock', amount: 1_900, status: 'PENDING' },
  prueba: { name: 'Comercio de Prueba', icon: 'flask' },
  peaje: { name: 'Autopista del Sur', icon: 'road-horizon', status: 'UNSUPPORTED' },
});

/** Returns the shop of a QR code, or `undefined` if the code isn't for payments. */
export function shopOf(qr: string): Shop | undefined {
  const [, name = ''] = /^lumo-qr:(\w+)/.exec(qr) ?? [];
  return shops[name];
}
