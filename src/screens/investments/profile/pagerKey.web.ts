/**
 * Returns the React key of the button to the next question: a new one for each without an answer. Browsers take the
 * focus from a button that is disabled, as this one then is, while a removed one passes it on to the page.
 */
export const pagerKey = (page: number): number => page;
