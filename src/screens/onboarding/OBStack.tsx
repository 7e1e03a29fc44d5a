import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { ErrorScreen } from '@/navigation/ErrorScreen';
import { ExitScreen } from '@/navigation/ExitScreen';
import { HeaderWithTitle } from '@/navigation/HeaderKit';
import { blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import { OBStepCreatePasswordScreen } from './end/OBStepCreatePasswordScreen';
import OBStepCreateUserScreen from './end/OBStepCreateUserScreen';
import OBStepSetAddressScreen from './end/OBStepSetAddressScreen';
import { OBStepSpecialConditionScreen } from './end/OBStepSpecialConditionScreen';
import { DocumentScanner } from './identity/DocumentScanner';
import { FaceScanner } from './identity/FaceScanner';
import { IdentityProvider } from './identity/IdentityProvider';
import { OBTakePhotos } from './identity/OBTakePhotos';
import type { OBStackParams } from './OBStackParams';
import { OBStepConfirmDataDniScreen } from './person/OBStepConfirmDataDniScreen';
import { OBStepConfirmManualDataDniScreen } from './person/OBStepConfirmManualDataDniScreen';
import { OBStepManualDataDniScreen } from './person/OBStepManualDataDniScreen';
import EnterSmsScreen from './phone/EnterSmsScreen';
import StepSelectCodeChannel from './phone/StepSelectCodeChannel';
import StepValidationSmsScreen from './phone/StepValidationSmsScreen';
import OBWelcomeBackSplashScreen from './start/OBWelcomeBackSplashScreen';
import { PreOBStepOpenEmailScreen } from './start/PreOBStepOpenEmailScreen';
import PreOBStepSelectObjectivesScreen from './start/PreOBStepSelectObjectivesScreen';
import { PreOBTermAndCondScreen } from './start/PreOBTermAndCondScreen';
import { PreOBTyCScreen } from './start/PreOBTyCScreen';

const Stack = createStack<OBStackParams>();

// biome-ignore lint/suspicious/noExplicitAny: shared screens name their own props
type AnyScreen = ComponentType<any>;

const noHeader: NativeStackNavigationOptions = { headerShown: false };

/** Returns the options of a white header with a back arrow and the route's title. */
const whiteScreen = ({ route }: StackScreenArgs) =>
  HeaderWithTitle((route.params as { title?: string } | undefined)?.title ?? '');

const terms = getText('termAndCond');
const phone = { title: getText('obSelectCode.validateTitle') };

/** The screens for opening an account. Most steps replace the previous one, so Back leaves instead of repeating it. */
export default function OBStack() {
  return (
    <Stack.Navigator
      screenOptions={whiteScreen}
      layout={({ children }) => <IdentityProvider>{children}</IdentityProvider>}
    >
      <Stack.Screen name="PreOBStepOpenEmailScreen" component={PreOBStepOpenEmailScreen} />
      <Stack.Screen
        name="PreOBTyCScreen"
        component={PreOBTyCScreen}
        options={blueScreen}
        initialParams={{ title: getText('tyc') }}
      />
      <Stack.Screen
        name="PreOBStepSelectObjectivesScreen"
        component={PreOBStepSelectObjectivesScreen}
        options={blueScreen}
        initialParams={{ title: getText('preOB.step7.screenTitle') }}
      />
      <Stack.Screen
        name="OBTermsAndConditions"
        component={PreOBTermAndCondScreen}
        initialParams={{ title: terms }}
      />
      <Stack.Screen name="OBStepEnterSmsScreen" component={EnterSmsScreen} initialParams={phone} />
      <Stack.Screen name="OBTakePhotos" component={OBTakePhotos} />
      <Stack.Screen name="DocumentScanner" component={DocumentScanner} />
      <Stack.Screen name="FaceScanner" component={FaceScanner} />
      <Stack.Screen name="OBStepConfirmDataDniScreen" component={OBStepConfirmDataDniScreen} />
      <Stack.Screen name="OBStepManualDataDniScreen" component={OBStepManualDataDniScreen} />
      <Stack.Screen name="OBStepConfirmManualDataDniScreen" component={OBStepConfirmManualDataDniScreen} />
      <Stack.Screen name="OBStepSpecialConditionScreen" component={OBStepSpecialConditionScreen} />
      <Stack.Screen name="OBStepSetAddressScreen" component={OBStepSetAddressScreen} />
      <Stack.Screen name="OBStepCreateUserScreen" component={OBStepCreateUserScreen} />
      <Stack.Screen name="OBStepCreatePasswordScreen" component={OBStepCreatePasswordScreen} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={noHeader} />
      {/* No step of an opening leads to the screens below. */}
      <Stack.Screen
        name="OBWelcomeBackSplashScreen"
        component={OBWelcomeBackSplashScreen}
        options={noHeader}
      />
      <Stack.Screen {...titledScreen({ PreOBTermAndCondScreen }, terms)} />
      <Stack.Screen
        name="OBStepSelectCodeChannel"
        component={StepSelectCodeChannel as AnyScreen}
        initialParams={phone}
      />
      <Stack.Screen
        name="OBStepValidationSmsScreen"
        component={StepValidationSmsScreen as AnyScreen}
        initialParams={phone}
      />
      <Stack.Screen name="ErrorScreen" component={ErrorScreen as AnyScreen} />
      <Stack.Screen name="OBError" component={ErrorScreen as AnyScreen} />
      <Stack.Screen name="ExitScreen">{(screen) => <ExitScreen {...screen} />}</Stack.Screen>
      <Stack.Screen name="OBExitScreen">{(screen) => <ExitScreen {...screen} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
