import type { Atm, AtmDetail } from '../../src/services/AtmService.types.ts';
import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';
import { CITIES, STREETS } from '../places.ts';

const BANKS = table<string>({
  '994': 'Lumo',
  '101': 'Banco del Río',
  '102': 'Banco Andino',
  '103': 'Banco de la Costa',
});

/** The distance between two neighbouring machines, in degrees: some blocks. */
const STEP = 0.006;
/** The largest number of machines on each side of the searched place. In a wide area, they are further apart. */
const MOST = 6;
/** The radius in kilometres above which only cities have machines. */
const TOWN = 60;

const kilometres = (one: [number, number], other: [number, number]) => {
  const [y, x] = [one[0] - other[0], (one[1] - other[1]) * Math.cos((one[0] * Math.PI) / 180)];
  return Math.hypot(x, y) * 111.2;
};

/** Returns a grid of machines around a place. `apart` is the distance between two of them, in degrees. */
function machinesAround([latitude, longitude]: [number, number], toEachSide: number, apart = STEP): Atm[] {
  const offsets = Array.from({ length: 2 * toEachSide + 1 }, (_, index) => (index - toEachSide) * apart);
  const [middle, centre] = [Math.round(latitude / apart) * apart, Math.round(longitude / apart) * apart];
  // On a coarse grid, moves each machine within its cell, so that they don't stand in rows.
  const within = (place: number) => (apart > STEP ? (Math.abs(Math.sin(place * 9973)) - 0.5) * apart : 0);
  return offsets.flatMap((y) =>
    offsets.map((x) => {
      const [row, column] = [middle + y, centre + x];
      return machineAt(row + within(row + 2 * column), column + within(column + 3 * row));
    }),
  );
}

/** Returns the machine at a place, always the same one. */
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

/** Returns the machines of a branch. Some have a second one, only a few steps from the first. */
function machinesOf(first: Atm): Atm[] {
  const { geographicalData: place, bankEntityData: branch } = first;
  if (!place.address.endsWith('0')) return [first];
  const second = {
    ...first,
    geographicalData: {
      ...place,
      longitude: Number((place.longitude + 0.00003).toFixed(6)),
      address: `${place.address}, hall`,
    },
    bankEntityData: { ...branch, geographicalLocationId: `${branch.geographicalLocationId}-2` },
  };
  return [first, second];
}

/** Cash machines around any place that the app asks about. */
export const atms = area({
  routes: {
    'GET api/v1/atm': ({ query }): Atm[] => {
      const centre: [number, number] = [Number(query.latitude), Number(query.longitude)];
      const radius = Number(query.radius);
      if (![...centre, radius].every(Number.isFinite) || radius <= 0) throw new Refusal(400, 'BAD_REQUEST');
      const steps = radius / 111 / STEP;
      const apart = STEP * 2 ** Math.max(0, Math.ceil(Math.log2(steps / MOST)));
      const machines =
        radius > TOWN
          ? CITIES.flatMap(([y, x]) => machinesAround([y, x], 1))
          : machinesAround(centre, MOST, apart);
      const distance = ({ geographicalData: { latitude, longitude } }: Atm) =>
        kilometres(centre, [latitude, longitude]);
      return machines
        .filter((machine) => distance(machine) <= radius)
        .flatMap(machinesOf)
        .sort((one, other) => distance(one) - distance(other));
    },
    'GET api/v1/atm/:place/detail': (call): AtmDetail & { timeSlot: string } => {
      const bankName = BANKS[call.query.bankId ?? ''];
      if (!bankName) throw new Refusal(404, 'ATM_NOT_FOUND');
      return { bankName, timeSlot: 'Lun a Dom de 0:00 a 23:59' };
    },
  },
});
