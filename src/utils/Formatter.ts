import { getText } from '@/i18n/getText';

import { bankToday } from './bankToday';
import { calendarDay } from './calendarDay';
import { type Dayjs, dayjs } from './dayjs';
import { type Amount, movePoint, writeAmount } from './writeAmount';

/** Absent dates are written as invalid ones. The date library would take them for now. */
type DateValue = string | Date | Dayjs | undefined;
type Unit = 'day' | 'month' | 'year';

/** Replacements for letters that Unicode doesn't split into a plain letter and an accent. */
const LATIN: Readonly<Record<string, string>> = {
  æ: 'ae',
  Æ: 'Ae',
  œ: 'oe',
  Œ: 'Oe',
  ß: 'ss',
  ø: 'o',
  Ø: 'O',
};

const plain = (value: DateValue = new Date(Number.NaN)) => dayjs(value);
const day = (value: DateValue) => (typeof value === 'string' ? calendarDay(value) : plain(value));

function dayAndTime(value: DateValue): Dayjs {
  const time = typeof value === 'string' && /(\d{1,2}):(\d{2})(?::(\d{2}))?/.exec(value);
  if (!time) return day(value);
  const [, hours, minutes, seconds = 0] = time;
  return day(value).hour(Number(hours)).minute(Number(minutes)).second(Number(seconds));
}

/** Formats amounts, dates, document numbers and card numbers as the app shows them. */
const Formatter = {
  /** $1.234,50 */
  currency: (amount?: Amount, unit = '$', precision = 2): string => writeAmount(amount, unit, precision),
  /** $ 1.234,50 */
  currencyWithSpace: (amount?: Amount, unit = '$', precision = 2): string =>
    writeAmount(amount, `${unit} `, precision),
  /** 12.345.678 */
  dni: (number: Amount): string => writeAmount(number, '', 0),
  /** Cuts, without rounding: 10.999 gives 10.99. */
  round: (value: number, decimals = 2): number =>
    movePoint(Math.trunc(movePoint(value, decimals)), -decimals),

  gender: (code: string): string | undefined => getText(`gender.${code}`),
  /** Removes accents and other marks, for searching. */
  normalize: (text: string): string =>
    text
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .replace(/[æœßø]/gi, (letter) => LATIN[letter] ?? letter),
  /** 6061 2688 1234 5678, as far as it has been typed. */
  maskSube(text: string): string {
    const digits = text.replace(/\D/g, '');
    return digits.slice(0, 16).replace(/\d{4}(?=\d)/g, '$& ') + digits.slice(16);
  },
  removeSUBEMask: <Text extends string | undefined>(text: Text) => text?.replace(/\D/g, '') as Text,
  /** 3456 789012 34567 */
  maskCreditCardAMEX: (text?: string | null): string =>
    (text ?? '').replace(/\b(\d{4})(\d{6})(\d{5})\b/, '$1 $2 $3'),

  date: (value: DateValue, pattern = 'DD/MM/YY'): string => day(value).format(pattern),
  dateCompleteYear: (value: DateValue, pattern = 'DD/MM/YYYY'): string => day(value).format(pattern),
  dateDayMonth: (value: DateValue, pattern = 'DD MMM'): string => day(value).format(pattern),
  dateDayMonthYear: (value: DateValue, pattern = 'DD MMMM YYYY'): string => day(value).format(pattern),
  dateMonthYear: (value: DateValue, pattern = 'MMMM YYYY'): string => day(value).format(pattern),
  dateOnlyMonth: (value: DateValue, pattern = 'MMMM'): string => day(value).format(pattern),
  dateWithoutYear: (value: DateValue, pattern = 'DD/MM'): string => day(value).format(pattern),
  dateWithHour: (value: DateValue): string => dayAndTime(value).format('DD/MM/YY · HH:mm:ss'),
  dateNow: (pattern = 'DD/MM/YY'): string => dayjs.utc().local().format(pattern),
  dateOnlyYear: (pattern = 'YYYY'): string => dayjs.utc().local().format(pattern),
  dateNowUtc: (): Dayjs => dayjs.utc(),
  dateUtc: (value: DateValue): Dayjs => dayjs.utc(value),
  /** The date so many days, months or years before the bank's today, as "YYYY-MM-DD" for its filters. */
  substractDate: (amount: number, unit: Unit): string =>
    bankToday().subtract(amount, unit).format('YYYY-MM-DD'),
  addDate: (value: DateValue, amount: number, unit: Unit): string =>
    plain(value).add(amount, unit).format('YYYY-MM-DD'),
  /** Returns the whole units from `from` to `to`: negative if `to` is earlier. */
  diff: (from: DateValue, to: DateValue, unit: Unit): number => plain(to).diff(plain(from), unit),
};

export default Formatter;
