import { useRef, useState } from 'react';

import { noop } from '@/utils/noop';
import { cancellable } from '@/utils/openCalls';
import { type Asking, useTimelyAsk } from '@/utils/useTimelyAsk';

/** Loads the rows of a page. `page` starts at 1. `shown` are the earlier rows, whose last group may continue. */
export type PageService<Row> = (page: number, shown: readonly Row[]) => Promise<Row[]>;

type Pages<Row> = {
  /** Identifies the list: see `usePages`. */
  about: unknown;
  rows: Row[];
  next: number;
  /** Whether there are no more pages: the last one wasn't full. */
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

/** How a page is loaded when the customer asks for it. */
const OWN_WISH: Asking = { isFirst: true, isQuiet: false };

/** Returns the rows of a page, or `undefined` if it couldn't be loaded. */
async function fetchPage<Row>(service: PageService<Row>, { next, rows: shown }: Pages<Row>) {
  try {
    const rows: unknown = await service(next, shown);
    return Array.isArray(rows) ? (rows as Row[]) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Loads a list from the bank page by page, one at a time, the first at once. `about` identifies the list. When it
 * changes, and when the list is seen after an order, the list reloads and drops late pages. `service` should only load,
 * since it also runs in the background. `onFailure` is called when a page that the customer asked for can't be
 * loaded. After an order it isn't, since the order would then seem refused. `idOf` identifies a row: one that arrives
 * meanwhile pushes the last row shown onto the next page, where it is left out.
 */
export function usePages<Row>(
  service: PageService<Row>,
  pageSize: number,
  about?: unknown,
  onFailure: () => void = noop,
  idOf: (row: Row) => unknown = noop,
) {
  const [pages, draw] = useState<Pages<Row>>(() => nothing(about));
  const latest = useRef(pages);
  const request = useRef<{ isQuiet: boolean; cancel: () => void }>(undefined);

  function keep(next: Pages<Row>) {
    latest.current = next;
    draw(next);
  }

  /** Whether the customer may be waiting for a page. A refresh in the background that hangs must hold nothing up. */
  const isAwaited = () => request.current?.isQuiet === false;

  async function ask(known: Pages<Row>, { isFirst, isQuiet }: Asking = OWN_WISH): Promise<boolean> {
    request.current?.cancel();
    const own = { isQuiet, ...cancellable(() => fetchPage(service, known)) };
    request.current = own;
    if (!isQuiet) keep({ ...known, fetching: true, failed: false });
    const rows = await own.answer;
    // A newer call has replaced this one. Unless that is a refresh, too, the next visit must refresh the list.
    if (request.current !== own) return request.current?.isQuiet === true;
    request.current = undefined;
    if (!rows) {
      if (isQuiet) return false;
      keep({ ...known, failed: true, fetching: false });
      if (isFirst && isInFront()) onFailure();
      return false;
    }
    const shown = new Set(known.rows.map(idOf));
    const fresh = rows.filter((row) => !idOf(row) || !shown.has(idOf(row)));
    const all = [...known.rows, ...fresh];
    // No more than all the rows shown can be repeated, unless the bank sends the same page for ever.
    const complete = rows.length < pageSize || known.next * pageSize > 2 * all.length;
    keep({ about, rows: all, next: known.next + 1, complete, failed: false, fetching: false });
    // A list that hasn't grown doesn't ask for more by itself.
    return complete || fresh.length > 0 || ask(latest.current);
  }

  const { isInFront, reload: restart } = useTimelyAsk({ about, keepsPlace: true }, async (how) => {
    // Doesn't interrupt a customer who reads further down or waits for a page: the list reloads when it is seen next.
    if (how.isQuiet && (isAwaited() || latest.current.next > 2)) return false;
    return ask(nothing(about), how);
  });

  return {
    ...(pages.about === about ? pages : { ...nothing(about), fetching: true }),
    /** Loads the next page, unless one is loading, there are no more, or the last one failed. */
    askNext() {
      const { complete, failed } = latest.current;
      if (!isAwaited() && !complete && !failed) void ask(latest.current);
    },
    /** Loads the failed page again. */
    retry() {
      if (isAwaited() || !latest.current.failed) return;
      if (latest.current.next === 1) restart();
      else void ask(latest.current);
    },
    restart,
  };
}
