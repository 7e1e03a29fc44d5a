/** Opens and closes a sheet that its menu keeps at hand. */
export type SheetHandle = { show(): void; hide(): void };
