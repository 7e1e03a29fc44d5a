/**
 * Returns the React key of the button to the next question: a new one for each. Browsers take the focus from a button
 * that is disabled, as this one is until the question has an answer, while a removed one passes it on to the page.
 */
export const pagerKey = (page: number): number => page;
