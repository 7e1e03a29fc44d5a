/** What the home may have to tell, the most urgent first. */
const NOTICES = ['phoneCheck', 'blockedAccount', 'biometry', 'penalties', 'investmentAccount'] as const;
type HomeNotice = (typeof NOTICES)[number];

/** One at a time: the next one comes when this has been closed. */
export const topNotice = (pending: Partial<Record<HomeNotice, boolean>>): HomeNotice | undefined =>
  NOTICES.find((notice) => pending[notice]);
