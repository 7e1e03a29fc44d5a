/** Whether an element belongs to the page in front: pages behind it are hidden or inert. */
export const isSeen = (element: Element): boolean =>
  element.getClientRects().length > 0 && !element.closest('[inert]');
