/** Whether it stands on the page in front. Those behind it are hidden or can't be used. */
export const isSeen = (element: Element): boolean => element.checkVisibility() && !element.closest('[inert]');
