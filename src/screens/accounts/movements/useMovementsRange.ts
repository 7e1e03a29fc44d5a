import { useState } from 'react';

import { bankToday } from '@/utils/bankToday';

import type { DateFilterOption } from './dateFilterOptions';

type Range = {
  dateFrom: string;
  /** The first page to load. */
  firstPage: number;
  /** `undefined` while the whole year is shown. */
  option?: DateFilterOption;
};

const wholeYear = (firstPage: number): Range => ({
  dateFrom: bankToday().subtract(1, 'year').format('YYYY-MM-DD'),
  firstPage,
});

/** Holds the dates of the movements to show. Each choice creates a new range, so repeating one reloads the list. */
export function useMovementsRange(initialPageNumber: number) {
  const [range, setRange] = useState(() => wholeYear(initialPageNumber));
  return {
    range,
    choose: (option: DateFilterOption) => setRange({ dateFrom: option.dateFrom, firstPage: 1, option }),
    clean: () => setRange(wholeYear(1)),
  };
}
