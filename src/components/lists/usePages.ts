import { useRef, useState } from 'react';

import { noop } from '@/utils/noop';
import { type Asking, useTimelyAsk } from '@/utils/useTimelyAsk';

/** The rows of a page, counted from 1. What is shown by then helps to tell where a group begins. */
export type PageService<Row> = (page: number, shown: readonly Row[]) => Promise<Row[]>;

type Pages<Row> = {
  /** What was asked for: see `usePages`. */
  about: unknown;
  rows: Row[];
  next: number;
  /** A page came back short: there are no more. */
  complete: boolean;
  failed: boolean;
  fetching: boolean;
};

const nothing = (about: unknown) => ({
  about,
  rows: [],
  next: 1,
  complete: false,
  failed: false,
  fetching: false,
});

/** The customer wants a page. */
const OWN_WISH: Asking = { isFirst: true, isQuiet: false };

/** The rows of a page, nothing when it couldn't be had. */
async function fetchPage<Row>(service: PageService<Row>, { next, rows: shown }: Pages<Row>) {
  try {
    const rows: unknown = await service(next, shown);
    return Array.isArray(rows) ? (rows as Row[]) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Asks the bank for a list page by page, one at a time, the first at once. `about` names what is asked for: when it
 * changes, and when the list is seen after an order, it begins anew, and a page that still comes for the old question is
 * dropped. `service` only asks; `onFailure` is told as by `useAnswer`.
 */
export function usePages<Row>(
  service: PageService<Row>,
  pageSize: number,
  about?: unknown,
  onFailure: () => void = noop,
) {
  const [pages, draw] = useState<Pages<Row>>(() => nothing(about));
  const latest = useRef(pages);
  const request = useRef<object>(undefined);
  const hasHeard = useRef(false);

  function keep(next: Pages<Row>) {
    latest.current = next;
    draw(next);
  }

  async function ask(known: Pages<Row>, { isFirst, isQuiet }: Asking = OWN_WISH): Promise<boolean> {
    const own = {};
    if (isFirst) hasHeard.current = false;
    request.current = own;
    if (!isQuiet) keep({ ...known, fetching: true, failed: false });
    const rows = await fetchPage(service, known);
    if (request.current !== own) return true; // the list has begun anew since
    request.current = undefined;
    if (!rows) {
      if (isQuiet) return false;
      keep({ ...known, failed: true, fetching: false });
      if (!hasHeard.current && isInFront()) {
        hasHeard.current = true;
        onFailure();
      }
      return false;
    }
    hasHeard.current = false;
    keep({
      about,
      rows: [...known.rows, ...rows],
      next: known.next + 1,
      complete: rows.length < pageSize,
      failed: false,
      fetching: false,
    });
    return true;
  }

  const { isInFront } = useTimelyAsk({ about }, async (how) => {
    // Who reads further down, or waits for a page, keeps it: the list begins anew when it is seen next.
    if (how.isQuiet && (request.current || latest.current.next > 2)) return false;
    return ask(nothing(about), how);
  });

  return {
    ...(pages.about === about ? pages : { ...nothing(about), fetching: true }),
    /** The next page, unless one is on its way, there are no more, or the last one failed. */
    askNext() {
      const { complete, failed } = latest.current;
      if (!request.current && !complete && !failed) void ask(latest.current);
    },
    /** The page that failed, again. */
    retry() {
      if (!request.current && latest.current.failed) void ask(latest.current);
    },
    restart: () => void ask(nothing(about)),
  };
}
