import type { FciCompositionItem, FciFund } from '../../src/services/FciService.types.ts';
import { addDays } from '../frame/calendar.ts';
import { Refusal } from '../frame/Refusal.ts';

type Fund = Pick<FciFund, 'id' | 'species' | 'name' | 'fundRisk'> & {
  minAmount: number;
  currency: 'ARS' | 'USD';
  /** The price of a share on 1 January 2025. */
  firstPrice: number;
  /** The average gain per year, 0.1 for 10 %. `swing` is how far good and bad months move the price, 0.1 for 10 %. */
  yearly: number;
  swing: number;
  /** The number of shares that all investors hold. */
  shares: number;
  composition: FciCompositionItem[];
};

const parts = (...list: [name: string, percentage: number][]) =>
  list.map(([name, percentage]) => ({ name, percentage }));

export const catalogue: readonly Fund[] = [
  {
    id: 101,
    species: '14296',
    name: 'Lumo Renta Pesos',
    fundRisk: 'CAUTELOSO',
    currency: 'ARS',
    minAmount: 1000,
    firstPrice: 41.2,
    yearly: 0.325,
    swing: 0,
    shares: 90_000_000,
    composition: parts(['Cuentas remuneradas', 62.5], ['Plazos fijos', 30], ['Cauciones', 7.5]),
  },
  {
    id: 102,
    species: '24425',
    name: 'Lumo Ahorro Dinámico',
    fundRisk: 'EXPLORADOR',
    currency: 'ARS',
    minAmount: 5000,
    firstPrice: 18.75,
    yearly: 0.41,
    swing: 0.02,
    shares: 60_000_000,
    composition: parts(['Letras del Tesoro', 55], ['Bonos ajustados por inflación', 35], ['Cauciones', 10]),
  },
  {
    id: 103,
    species: '30518',
    name: 'Lumo Acciones',
    fundRisk: 'AVENTURERO',
    currency: 'ARS',
    minAmount: 5000,
    firstPrice: 126.4,
    yearly: -0.035,
    swing: 0.05,
    shares: 8_000_000,
    composition: parts(['Energía', 48.25], ['Bancos', 31.75], ['Materiales', 20]),
  },
  {
    id: 104,
    species: '31207',
    name: 'Lumo Renta Dólares',
    fundRisk: 'CAUTELOSO',
    currency: 'USD',
    minAmount: 10,
    firstPrice: 1.08,
    yearly: 0.045,
    swing: 0,
    shares: 5_000_000,
    composition: parts(['Letras en dólares', 70], ['Cuentas en dólares', 30]),
  },
];

export function fundOf(fields: Partial<Fund>): Fund {
  const [[name, value] = []] = Object.entries(fields);
  const fund = catalogue.find((each) => String(each[name as keyof Fund]) === String(value));
  if (!fund) throw new Refusal(404, 'FUND_NOT_FOUND', 'No existe el fondo');
  return fund;
}

const FIRST_DAY = Date.parse('2025-01-01');

/** Returns the price of a share on a day, always the same one. */
export function priceOn({ firstPrice, yearly, swing }: Fund, day: string): number {
  const days = (Date.parse(day) - FIRST_DAY) / 86_400_000;
  const mood = 1 + swing * Math.sin(days / 23) + (swing / 8) * Math.sin(days * 1.7);
  return Number((firstPrice * (1 + yearly) ** (days / 365) * mood).toFixed(5));
}

/** Returns by how much the price has changed in the `days` before a day, in percent. */
export function performance(fund: Fund, day: string, days: number): number {
  const change = priceOn(fund, day) / priceOn(fund, addDays(day, -days)) - 1;
  return Math.round(change * 10_000) / 100;
}
