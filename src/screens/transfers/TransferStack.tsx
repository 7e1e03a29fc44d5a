import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { TransferHeader } from '@/navigation/HeaderKit';
import { BackButton, blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';

import { TransferDoneScreen } from './done/TransferDoneScreen';
import { TransfersHistoryScreen } from './history/TransfersHistoryScreen';
import { TransfersHomeScreen } from './home/TransfersHomeScreen';
import type { TransferScreenProps, TransferStackParams } from './TransferStackParams';
import { ConfirmContactInformationScreen } from './transfer/ConfirmContactInformationScreen';
import { InputContactInformationScreen } from './transfer/InputContactInformationScreen';
import { TransferScreen } from './transfer/TransferScreen';

const Stack = createStack<TransferStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

const homeHeader = ({ navigation }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...TransferHeader(getText('transfers.title')),
  ...BackButton(navigation),
});

type ConfirmProps = TransferScreenProps<'ConfirmScreen' | 'TransfersConfirmScreen'>;
const Confirm = ({ route }: ConfirmProps) => <ConfirmScreen route={route} />;

/** Everything about sending money: to whom, how much, when, and what became of it. */
export default function TransferStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen name="TransfersHomeScreen" component={TransfersHomeScreen} options={homeHeader} />
      <Stack.Screen
        name="InputContactInformationScreen"
        component={InputContactInformationScreen}
        initialParams={{ title: getText('transfers.options.newTransfer') }}
      />
      <Stack.Screen
        name="ConfirmContactInformationScreen"
        component={ConfirmContactInformationScreen}
        initialParams={{ title: getText('transfers.options.newTransfer') }}
      />
      <Stack.Screen
        name="TransferScreen"
        component={TransferScreen}
        options={({ navigation, route }) => {
          const title = route.params.repeatedTransactionTitle ?? getText('transfers.options.newTransfer');
          return blueScreen({ navigation, route: { params: { title } } });
        }}
      />
      <Stack.Screen
        name="SelectContactTransferScreen"
        component={InputContactInformationScreen as never}
        initialParams={{ title: getText('transfers.options.newTransfer') }}
      />
      <Stack.Screen name="TransfersHistoryScreen" component={TransfersHistoryScreen} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={noHeader} />
      <Stack.Screen name="TransferDoneScreen" component={TransferDoneScreen} options={noHeader} />
      <Stack.Screen name="ConfirmScreen" component={Confirm} initialParams={{ title: getText('confirm') }} />
      <Stack.Screen
        name="TransfersConfirmScreen"
        component={Confirm}
        initialParams={{ title: getText('confirm') }}
      />
    </Stack.Navigator>
  );
}
