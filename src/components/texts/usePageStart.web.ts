/** Marks a page's title for `pageFocus`, which moves the focus there when the page opens. */
export const usePageStart = (words?: string): object => ({
  'aria-label': words,
  dataSet: { pageStart: '' },
});
