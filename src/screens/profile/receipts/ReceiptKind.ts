/** What stands in the three columns. */
export type ReceiptCells = readonly [left: string, centre: string, right: string];

/** How the columns look. */
export type ReceiptTable = {
  titles: ReceiptCells;
  /** They need more room than the days under them. */
  hasLongTitles?: boolean;
  /** All three texts stand in the middle of their columns. */
  isCentred?: boolean;
};

/** One kind of operation: how its history is asked for and read, and who writes its receipts. */
export type ReceiptKind<Row> = ReceiptTable & {
  pageSize: number;
  /** A page, counted from 1. */
  getPage: (page: number) => Promise<Row[]>;
  keyOf: (row: Row) => string;
  cellsOf: (row: Row) => ReceiptCells;
  /** What the customer reads in place of a receipt that can't be there yet. */
  whyNone?: (row: Row) => { title: string; text: string } | undefined;
  /** Writes the receipt to a file and gives its path. */
  createReceipt: (row: Row) => Promise<string>;
};
