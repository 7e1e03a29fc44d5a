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

// The clock of the practice bank can be moved, and what is now for it is now for the app.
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
 * The date library, speaking Spanish. Take it from here, so that it does wherever it is used first. It wants to be told
 * which moment is meant: `dayjs.utc()` is now, and today is `bankToday`, abroad another day than the phone's.
 */
export const dayjs: ((moment: NonNullable<ConfigType>) => Dayjs) & Pick<typeof library, 'utc'> = library;
