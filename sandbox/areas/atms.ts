import type { Atm, AtmDetail } from '../../src/services/AtmService.types.ts';
import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';

const BANKS: Record<string, string> = {
  '994': 'Lumo',
  '101': 'Banco del Río',
  '102': 'Banco Andino',
  '103': 'Banco de la Costa',
};
const STREETS = [
  'San Martín',
  'Belgrano',
  'Rivadavia',
  'Mitre',
  'Sarmiento',
  'Moreno',
  'Alsina',
  '9 de Julio',
];

/** Seen on a map of the whole country. */
const CITIES: [latitude: number, longitude: number][] = [
  [-34.6037, -58.3816],
  [-31.4201, -64.1888],
  [-32.9442, -60.6505],
  [-32.8895, -68.8458],
  [-26.8083, -65.2176],
  [-38.0055, -57.5426],
  [-24.7821, -65.4232],
  [-38.9516, -68.0591],
  [-27.4692, -58.8306],
  [-45.8641, -67.4966],
];

/** Degrees between two machines of a neighbourhood: some blocks. */
const STEP = 0.006;
/** Further away, a map shows too much of the world to tell them apart. */
const NEIGHBOURHOOD = 4;

const kilometres = (one: [number, number], other: [number, number]) => {
  const [y, x] = [one[0] - other[0], (one[1] - other[1]) * Math.cos((one[0] * Math.PI) / 180)];
  return Math.hypot(x, y) * 111.2;
};

/** The same place always has the same machine. */
function machineAt(latitude: number, longitude: number): Atm {
  const [row, column] = [Math.round(latitude / STEP), Math.round(longitude / STEP)];
  const draw = (choices: number, salt: number) => Math.abs(row * 31 + column * 17 + salt * 7) % choices;
  return {
    geographicalData: {
      latitude: Number((row * STEP + draw(9, 1) * 0.0003).toFixed(6)),
      longitude: Number((column * STEP + draw(7, 2) * 0.0003).toFixed(6)),
      address: `${STREETS[draw(STREETS.length, 3)]} ${100 + draw(42, 4) * 100 + draw(90, 5)}`,
    },
    allowCashExtractions: draw(5, 6) > 0,
    allowDeposits: draw(2, 7) > 0,
    bankEntityData: {
      geographicalLocationId: `${row}x${column}`,
      bankId: Object.keys(BANKS)[draw(4, 8)] ?? '994',
    },
  };
}

/** Cash machines wherever the customer is. */
export const atms = area({
  routes: {
    'GET api/v1/atm': ({ query }): Atm[] => {
      const centre: [number, number] = [Number(query.latitude), Number(query.longitude)];
      const radius = Number(query.radius);
      if (![...centre, radius].every(Number.isFinite) || radius <= 0) throw new Refusal(400, 'BAD_REQUEST');
      const reach = Math.min(radius, NEIGHBOURHOOD);
      const steps = Math.ceil(reach / 111 / STEP) + 1;
      const offsets = Array.from({ length: 2 * steps + 1 }, (_, index) => (index - steps) * STEP);
      const near = offsets.flatMap((y) => offsets.map((x) => machineAt(centre[0] + y, centre[1] + x)));
      const far = radius > reach ? CITIES.map((city) => machineAt(...city)) : [];
      const distance = ({ geographicalData: { latitude, longitude } }: Atm) =>
        kilometres(centre, [latitude, longitude]);
      return [
        ...near.filter((machine) => distance(machine) <= reach),
        ...far.filter((machine) => distance(machine) > reach && distance(machine) <= radius),
      ].sort((one, other) => distance(one) - distance(other));
    },
    'GET api/v1/atm/:place/detail': (call): AtmDetail & { timeSlot: string } => {
      const bankName = BANKS[call.query.bankId ?? ''];
      if (!bankName) throw new Refusal(404, 'ATM_NOT_FOUND');
      return { bankName, timeSlot: 'Lun a Dom de 0:00 a 23:59' };
    },
  },
});
