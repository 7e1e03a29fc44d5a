/** The texts of a row's three columns. */
export type ReceiptCells = readonly [left: string, centre: string, right: string];

/** The titles and the layout of the three columns. */
export type ReceiptTable = {
  titles: ReceiptCells;
  /** Whether the titles are long: the first column is then wider, and the titles are smaller. */
  hasLongTitles?: boolean;
  /** Whether all columns are centred. By default only the middle one is. */
  isCentred?: boolean;
};

/** Describes a kind of operation: how to load its history, show it in columns and create a receipt. */
export type ReceiptKind<Row> = ReceiptTable & {
  pageSize: number;
  /** Loads a page of the history. The first page is 1. */
  getPage: (page: number) => Promise<Row[]>;
  cellsOf: (row: Row) => ReceiptCells;
  /** The notice to show instead of a receipt, if the operation can't have one yet. */
  whyNone?: (row: Row) => { title: string; text: string } | undefined;
  /** Writes the receipt to a file and gives its path. */
  createReceipt: (row: Row) => Promise<string>;
};
