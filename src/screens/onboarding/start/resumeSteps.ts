/** The steps from which an interrupted opening can resume. Phones have stored these names, so they must not change. */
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
