/**
 * Returns the screen reader's own command for an element with `aria-expanded`, to be answered like a press. Android
 * offers it anyway, but without this action, the reader would only say that it worked.
 */
export const expandActions = (isExpanded: boolean | undefined) =>
  isExpanded === undefined ? undefined : [{ name: isExpanded ? 'collapse' : 'expand' }];
