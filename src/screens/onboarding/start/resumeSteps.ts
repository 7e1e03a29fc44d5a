/** Where an interrupted opening can go on, by the names that phones have stored. */
export const OnboardingStepRoutes = [
  'PreOBTyCScreen',
  'PreOBStepSelectObjectivesScreen',
  'OBStepEnterSmsScreen',
  'OBTakePhotos',
  'OBStepSetAddressScreen',
  'OBStepCreateUserScreen',
] as const;
export type OnboardingStepRoute = (typeof OnboardingStepRoutes)[number];

export const isResumeStep = (step: string | null | undefined): step is OnboardingStepRoute =>
  OnboardingStepRoutes.some((route) => route === step);
