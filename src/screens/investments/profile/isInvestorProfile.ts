const PROFILES = ['cauteloso', 'explorador', 'aventurero'] as const;

/** Whether the store names a profile, and not that the test is still to be taken. */
export const isInvestorProfile = (value: string): value is (typeof PROFILES)[number] =>
  (PROFILES as readonly string[]).includes(value);
