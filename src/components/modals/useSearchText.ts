import { useState } from 'react';

/** Returns the text searched in a list, and its setter. Another list starts with an empty search. */
export function useSearchText(data: readonly unknown[]) {
  const [search, setSearch] = useState({ data, text: '' });
  if (search.data !== data) setSearch({ data, text: '' });
  return [search.text, (text: string) => setSearch({ data, text })] as const;
}
