import { useState } from 'react';

/** What is being searched in a list. Another list begins without a search. */
export function useSearchText(data: readonly unknown[]) {
  const [search, setSearch] = useState({ data, text: '' });
  if (search.data !== data) setSearch({ data, text: '' });
  return [search.text, (text: string) => setSearch({ data, text })] as const;
}
