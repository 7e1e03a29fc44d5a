/** A phone's window belongs to the app from edge to edge. */
export const columnLeft = () => 0;

export function keepToColumn(): void {}
