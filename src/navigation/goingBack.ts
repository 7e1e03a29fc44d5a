/** The types of the navigation actions that close pages to return to an earlier one. */
export const GOING_BACK: ReadonlySet<string> = new Set(['GO_BACK', 'POP', 'POP_TO', 'POP_TO_TOP']);
