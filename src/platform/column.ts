/** The distance from the window's left edge to the app: on phones the app fills the window. */
export const columnLeft = () => 0;

export function keepToColumn(): void {}
