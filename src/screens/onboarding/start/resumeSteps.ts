import ScreenNames from '@/navigation/ScreenNames';

/** Where an interrupted opening can go on, by the names that phones have stored. */
export const OnboardingStepRoutes = [
  ScreenNames.PreOB.PreOBTyCScreen,
  ScreenNames.PreOB.PreOBStepSelectObjectivesScreen,
  ScreenNames.OB.OBStepEnterSmsScreen,
  ScreenNames.OB.OBTakePhotos,
  ScreenNames.OB.OBStepSetAddressScreen,
  ScreenNames.OB.OBStepCreateUserScreen,
] as const;
export type OnboardingStepRoute = (typeof OnboardingStepRoutes)[number];

export const isResumeStep = (step: string | null | undefined): step is OnboardingStepRoute =>
  OnboardingStepRoutes.some((route) => route === step);
