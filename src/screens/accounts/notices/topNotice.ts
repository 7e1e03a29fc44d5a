/** The notices of the home, the most urgent first. */
const NOTICES = ['phoneCheck', 'blockedAccount', 'biometry', 'penalties', 'investmentAccount'] as const;
type HomeNotice = (typeof NOTICES)[number];

/** Returns the most urgent of the pending notices: the home shows one at a time. */
export const topNotice = (pending: Partial<Record<HomeNotice, boolean>>): HomeNotice | undefined =>
  NOTICES.find((notice) => pending[notice]);
