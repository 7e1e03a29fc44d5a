/** The ref of a sheet, by which its parent opens and closes it. */
export type SheetHandle = { show(): void; hide(): void };
