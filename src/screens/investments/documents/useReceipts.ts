import { useState } from 'react';

import { usePages } from '@/components/lists/usePages';
import { DollarMepService } from '@/services/DollarMepService';
import { showGenericError } from '@/store/showGenericError';
import { currentDay } from '@/utils/bankToday';

const PAGE_SIZE = 10;

/** Loads the customer's dollar movements since a day, page by page. */
export function useReceipts(dateFrom: string | undefined) {
  const [totalItems, setTotalItems] = useState(0);

  async function askPage(page: number) {
    const answer = await DollarMepService.getMepHistory({
      ...(dateFrom !== undefined && { dateFrom }),
      dateTo: currentDay(),
      page,
      pageSize: PAGE_SIZE,
    });
    setTotalItems(answer.totalItems);
    return answer.results;
  }
  // Only an empty page ends the list before the total is reached: the bank may send shorter pages than it was asked for.
  const { fetching, complete, ...pages } = usePages(askPage, 1, dateFrom ?? 'always', showGenericError);
  return { ...pages, loading: fetching, hasMore: !complete && pages.rows.length < totalItems };
}
