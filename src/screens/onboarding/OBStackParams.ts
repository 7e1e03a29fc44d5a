import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { Titled } from '@/navigation/StackScreen.types';
import type { ListEntry } from '@/services/OnboardingService.types';

import type { DniData } from './identity/DniData';
import type { PhoneScreensParams } from './phone/PhoneScreensParams';

/** `token` is the id of the opening to resume. */
type Resumed = (Titled & { token?: string | null }) | undefined;

/** An opening that the bank has reviewed. Its mailed link leads to the last steps: user name and password. */
export type LinkedOpening = { onboardingId?: string; token?: string | null };

/** The steps to a new account, in their order. */
export type OBStackParams = {
  PreOBStepOpenEmailScreen: { currentMail?: string } | undefined;
  OBWelcomeBackSplashScreen: { token?: string } | undefined;
  PreOBTyCScreen: Resumed;
  PreOBStepSelectObjectivesScreen: Resumed;
  PreOBTermAndCondScreen: { type?: string; title?: string } | undefined;
  OBStepEnterSmsScreen: PhoneScreensParams['EnterSmsScreen'];
  OBStepSelectCodeChannel: Titled | undefined;
  OBStepValidationSmsScreen: Titled | undefined;
  OBTakePhotos: Resumed;
  DocumentScanner: { side: 'front' | 'back'; ptitle: string; subtitle: string };
  FaceScanner: { mode?: 'selfie' | 'lifeTest' } | undefined;
  OBTermsAndConditions: { type?: string; title?: string } | undefined;
  OBStepConfirmDataDniScreen: undefined;
  OBStepManualDataDniScreen: undefined;
  OBStepConfirmManualDataDniScreen: DniData & { maritalStatus: ListEntry; legalSituation: ListEntry };
  OBStepSpecialConditionScreen: undefined;
  OBStepSetAddressScreen: Resumed;
  OBStepCreateUserScreen: (Titled & LinkedOpening) | undefined;
  OBStepCreatePasswordScreen: (Titled & LinkedOpening) | undefined;
  DoneScreen: DoneScreenParams | undefined;
  ErrorScreen: { screen?: string } | undefined;
  OBError: { screen?: string } | undefined;
  ExitScreen: undefined;
  OBExitScreen: undefined;
};

export type OBScreenProps<Name extends keyof OBStackParams> = NativeStackScreenProps<OBStackParams, Name>;
