import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { RightHelp } from '@/components';
import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { TransferHeader } from '@/navigation/HeaderKit';
import { BackButton, blueScreen, blueTitle, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
import { Colors } from '@/theme/Colors';

import { ContactDetailsScreen } from './contacts/ContactDetailsScreen';
import { TransferDoneScreen } from './done/TransferDoneScreen';
import { EditFavouriteContactsScreen } from './favourites/EditFavouriteContactsScreen';
import { FaqsScheduledTransferScreen } from './help/FaqsScheduledTransferScreen';
import { TransferMenu } from './help/TransferMenu';
import { TransfersHistoryScreen } from './history/TransfersHistoryScreen';
import { TransfersHomeScreen } from './home/TransfersHomeScreen';
import { NewBeneficiaryScreen } from './newContact/NewBeneficiaryScreen';
import { SelectAccountTransferScreen } from './pickers/SelectAccountTransferScreen';
import { SelectContactTransferScreen } from './pickers/SelectContactTransferScreen';
import { EditScheduledTransferScreen } from './scheduled/EditScheduledTransferScreen';
import { ScheduledTransferScreen } from './scheduled/ScheduledTransferScreen';
import type { TransferStackParams } from './TransferStackParams';
import { ConfirmContactInformationScreen } from './transfer/ConfirmContactInformationScreen';
import { InputContactInformationScreen } from './transfer/InputContactInformationScreen';
import { TransferScreen } from './transfer/TransferScreen';

const Stack = createStack<TransferStackParams>();

const noHeader: NativeStackNavigationOptions = { headerShown: false };

const homeHeader = ({ navigation }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...TransferHeader(getText('transfers.title')),
  ...BackButton(navigation),
  headerRight: () => <TransferMenu />,
});

/** The header's question mark, which opens the FAQ about scheduled transfers. */
const scheduledHelp = ({
  navigation,
}: Pick<StackScreenArgs, 'navigation'>): NativeStackNavigationOptions => ({
  headerRight: () => (
    <RightHelp color={Colors.white} onPress={() => navigation.navigate('FaqsScheduledTransferScreen')} />
  ),
});

/** The screens for sending money: contacts, transfers now or on a later day, and the history. */
export default function TransferStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen name="TransfersHomeScreen" component={TransfersHomeScreen} options={homeHeader} />
      <Stack.Screen {...titledScreen({ ContactDetailsScreen }, getText('transfers.contact'))} />
      <Stack.Screen {...titledScreen({ NewBeneficiaryScreen }, getText('transfers.addContact'))} />
      <Stack.Screen
        {...titledScreen({ InputContactInformationScreen }, getText('transfers.options.newTransfer'))}
      />
      <Stack.Screen
        {...titledScreen({ ConfirmContactInformationScreen }, getText('transfers.options.newTransfer'))}
      />
      <Stack.Screen
        name="TransferScreen"
        component={TransferScreen}
        options={({ route: { params } }) =>
          blueTitle(params.repeatedTransactionTitle ?? getText('transfers.options.newTransfer'))
        }
      />
      <Stack.Screen
        name="ScheduledTransferScreen"
        component={ScheduledTransferScreen}
        options={({ navigation, route: { params } }) => ({
          ...blueTitle(params.repeatedTransactionTitle ?? getText('transfers.options.scheduleTransfer')),
          ...scheduledHelp({ navigation }),
        })}
      />
      <Stack.Screen
        {...titledScreen({ EditScheduledTransferScreen }, getText('transfers.options.editTransfer'))}
        options={scheduledHelp}
      />
      <Stack.Screen
        name="FaqsScheduledTransferScreen"
        component={FaqsScheduledTransferScreen}
        options={noHeader}
      />
      {/* No screen navigates here: the first page shows the history in a tab. */}
      <Stack.Screen name="TransfersHistoryScreen" component={TransfersHistoryScreen} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={noHeader} />
      <Stack.Screen name="TransferDoneScreen" component={TransferDoneScreen} options={noHeader} />
      <Stack.Screen {...titledScreen({ ConfirmScreen }, getText('confirm'))} />
      <Stack.Screen {...titledScreen({ TransfersConfirmScreen: ConfirmScreen }, getText('confirm'))} />
      <Stack.Screen
        name="SelectContactTransferScreen"
        component={SelectContactTransferScreen}
        options={({ route: { params } }) => {
          const kind = params.scheduledTransfer ? 'scheduleTransfer' : 'newTransfer';
          return blueTitle(getText(`transfers.options.${kind}`));
        }}
      />
      <Stack.Screen {...titledScreen({ SelectAccountTransferScreen }, getText('transfers.ownAccounts'))} />
      <Stack.Screen
        {...titledScreen({ EditFavouriteContactsScreen }, getText('editFavouriteContacts.title'))}
      />
    </Stack.Navigator>
  );
}
