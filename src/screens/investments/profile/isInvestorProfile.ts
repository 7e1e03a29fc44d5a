const PROFILES = ['cauteloso', 'explorador', 'aventurero'] as const;

/** Whether a value of the store is a profile. Other values say that the test is still to be taken. */
export const isInvestorProfile = (value: string): value is (typeof PROFILES)[number] =>
  (PROFILES as readonly string[]).includes(value);
