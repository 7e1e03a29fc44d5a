import library, { type ConfigType, type Dayjs } from 'dayjs';
import spanish from 'dayjs/locale/es';
import utc from 'dayjs/plugin/utc';

import { practiceNow } from '@/platform/practiceBank';

library.extend(utc);
library.locale({
  ...spanish,
  monthsShort: spanish.monthsShort?.map((month) => `${month}.`),
  invalidDate: 'Fecha inválida',
} as typeof spanish);

// The practice bank's clock can be moved, and the app follows it.
if (process.env.EXPO_PUBLIC_PRACTICE_BANK === 'true')
  library.extend((_options, { prototype }) => {
    const reader = prototype as unknown as { parse(config: { date?: unknown }): void };
    const { parse } = reader;
    reader.parse = function (config) {
      parse.call(this, config.date === undefined ? { ...config, date: practiceNow() } : config);
    };
  });

export type { Dayjs } from 'dayjs';
/**
 * The date library, set up for Spanish: import it from here only. It has no default date: the current time is
 * `dayjs.utc()`, today is `bankToday`, since a phone abroad may show another day.
 */
export const dayjs: ((moment: NonNullable<ConfigType>) => Dayjs) & Pick<typeof library, 'utc'> = library;
