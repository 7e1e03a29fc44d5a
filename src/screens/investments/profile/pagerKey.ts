/** Returns the React key of the button to the next question: always the same, so screen readers stay on it. */
export const pagerKey = (_page: number): number => 0;
