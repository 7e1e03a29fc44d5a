import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Pages<Row> = {
  rows: Row[];
  next: number;
  /** A page came back short: there are no more. */
  complete: boolean;
  failed: boolean;
  fetching: boolean;
};

const NOTHING = { rows: [], next: 1, complete: false, failed: false, fetching: false };

/** The rows of a page. Nothing when it couldn't be had: saying so is the owner's part. */
async function fetchPage<Row>(service: (page: number) => Promise<Row[]>, page: number) {
  try {
    const rows: unknown = await service(page);
    return Array.isArray(rows) ? (rows as Row[]) : undefined;
  } catch {
    return undefined;
  }
}

/** Asks the bank for a list page by page, one at a time, the first at once. */
export function usePages<Row>(service: (page: number) => Promise<Row[]>, pageSize: number) {
  const [pages, draw] = useState<Pages<Row>>(NOTHING);
  const latest = useRef(pages);
  const request = useRef<object>(undefined);

  function keep(next: Pages<Row>) {
    latest.current = next;
    draw(next);
  }

  async function ask(known: Pages<Row>) {
    const own = {};
    request.current = own;
    keep({ ...known, fetching: true, failed: false });
    const rows = await fetchPage(service, known.next);
    if (request.current !== own) return; // the list has begun anew since, or is gone
    request.current = undefined;
    if (!rows) return keep({ ...known, failed: true, fetching: false });
    keep({
      rows: [...known.rows, ...rows],
      next: known.next + 1,
      complete: rows.length < pageSize,
      failed: false,
      fetching: false,
    });
  }

  const start = useEffectEvent(() => ask(NOTHING));
  useEffect(() => {
    void start();
    return () => {
      request.current = undefined;
    };
  }, []);

  return {
    ...pages,
    /** The next page, unless one is on its way, there are no more, or the last one failed. */
    askNext() {
      const { complete, failed } = latest.current;
      if (!request.current && !complete && !failed) void ask(latest.current);
    },
    /** The page that failed, again. */
    retry() {
      if (!request.current && latest.current.failed) void ask(latest.current);
    },
    restart: () => void ask(NOTHING),
  };
}
