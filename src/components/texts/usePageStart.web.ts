/** Does nothing: `pageFocus` moves the focus in browsers. */
export const usePageStart = (_words?: string): object => ({});
