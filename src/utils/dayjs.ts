import dayjs from 'dayjs';
import spanish from 'dayjs/locale/es';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.locale({
  ...spanish,
  monthsShort: spanish.monthsShort?.map((month) => `${month}.`),
  invalidDate: 'Fecha inválida',
} as typeof spanish);

export type { Dayjs } from 'dayjs';
/** The date library, speaking Spanish. Take it from here, so that it does wherever it is used first. */
export { dayjs };
