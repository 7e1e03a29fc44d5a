import { useState } from 'react';

import { bankToday } from '@/utils/bankToday';

import type { DateFilterOption } from './dateFilterOptions';

type Range = {
  dateFrom: string;
  /** The page to begin with. */
  firstPage: number;
  /** Nothing while the whole year is shown. */
  option?: DateFilterOption;
};

const wholeYear = (firstPage: number): Range => ({
  dateFrom: bankToday().subtract(1, 'year').format('YYYY-MM-DD'),
  firstPage,
});

/** Which days of an account are shown. Each choice is a new range, so choosing the same one again loads it anew. */
export function useMovementsRange(initialPageNumber: number) {
  const [range, setRange] = useState(() => wholeYear(initialPageNumber));
  return {
    range,
    choose: (option: DateFilterOption) => setRange({ dateFrom: option.dateFrom, firstPage: 1, option }),
    clean: () => setRange(wholeYear(1)),
  };
}
