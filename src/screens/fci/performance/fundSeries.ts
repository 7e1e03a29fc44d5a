import type { ChartPoint } from '@/components/charts/ChartPoint';
import { chartScale } from '@/components/charts/chartScale';
import type { EUnitTimeHistoricalGeneral } from '@/constants/EnumFunds';
import type { FciHistoricalPoint } from '@/services/FciService.types';
import { bankToday } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import { type Dayjs, dayjs } from '@/utils/dayjs';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

/** Names a day as "Ene 5" and "5 de Enero", or a month as "Ene 24" and "Enero 2024". */
function nameOf(day: Dayjs, unit: EUnitTimeHistoricalGeneral) {
  const month = capitalizeWords(day.format('MMMM'));
  return unit === 'DAY'
    ? { label: `${month.slice(0, 3)} ${day.date()}`, name: `${day.date()} de ${month}` }
    : { label: `${month.slice(0, 3)} ${day.format('YY')}`, name: `${month} ${day.year()}` };
}

/** Reads a day or a month alone as one of the calendar, and any other text as a moment in local time. */
const dayOf = (date: string) => (/^\d+\D\d+\D\d+$/.test(date) ? calendarDay(date) : dayjs(date));

/** Turns the history of a holding, by day or by month, into points for the chart. */
export const fundSeries = (
  history: readonly FciHistoricalPoint[],
  unit: EUnitTimeHistoricalGeneral,
  symbol: string,
): ChartPoint[] =>
  history.map(({ date, tenure }) => ({
    ...nameOf(dayOf(date), unit),
    value: tenure,
    text: Formatter.currency(tenure, symbol, 5),
  }));

/**
 * Points for a sample chart while the customer has no history: the last days, or the last months with the current one
 * first. They have no texts, as the values are made up.
 */
export const sampleSeries = (unit: EUnitTimeHistoricalGeneral): ChartPoint[] =>
  [26, 27, 28, 29, 28, 29.5].map((value, index, { length }) => ({
    ...nameOf(
      unit === 'DAY' ? bankToday().subtract(length - 1 - index, 'day') : bankToday().subtract(index, 'month'),
      unit,
    ),
    value,
    text: '',
  }));

/** Shortens values of 1000 or more, as in "27k". */
export const writeTick = (value: number): string =>
  value >= 1000 ? `${Math.round(value / 1000)}k` : String(Math.round(value));

/** Returns the values to write beside the chart: only those that `writeTick` doesn't round. */
export const wholeTicks = (reach: number[]): number[] =>
  chartScale(reach).ticks.filter((value) => value % (value < 1000 ? 1 : 1000) === 0);
