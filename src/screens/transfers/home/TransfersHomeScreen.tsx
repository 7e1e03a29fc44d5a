import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertModal, ButtonGroup, CollapsibleTabs, ContainerParent, Loader } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useHelp } from '@/store/useHelp';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { useIsSeen } from '@/utils/useIsSeen';

import { ContactsTab } from '../contacts/ContactsTab';
import { useContacts } from '../contacts/useContacts';
import { useFoundContacts } from '../contacts/useFoundContacts';
import { FavouriteContactsBar } from '../favourites/FavouriteContactsBar';
import { TransfersHistoryScreen } from '../history/TransfersHistoryScreen';
import { ScheduledLimitSheet } from '../ScheduledLimitSheet';
import { SCHEDULED_LIMIT } from '../scheduledLimit';
import type { TransferScreenProps } from '../TransferStackParams';
import { NewTag } from './NewTag';
import { TransferInfoSheet } from './TransferInfoSheet';
import { useInfoOnce } from './useInfoOnce';
import { useTransfersHome } from './useTransfersHome';

/** Index of the tab with the contacts. */
const CONTACTS = 1;

/** The first page of the transfers: buttons to start one, and tabs with the history and the contacts. */
export function TransfersHomeScreen({ navigation, route }: TransferScreenProps<'TransfersHomeScreen'>) {
  const { showTabIndex = 0, showTransferParam = false } = route.params ?? {};
  const home = useTransfersHome();
  const { contacts, retry, ...asked } = useContacts(undefined, home.isOn);
  const loadingContacts = asked.loading || !home.isOn;
  const info = useInfoOnce(!loadingContacts);
  const { disabled_header, disabled_body } = useHelp().login ?? {};
  const accounts = useStore((state) => state.app.accounts);
  const scheduledCount = useStore((state) => state.app.scheduledTransferCount);
  const search = useFoundContacts(contacts);
  const [tab, setTab] = useState(showTabIndex);
  const [showsLimit, setShowsLimit] = useState(false);
  const isSeen = useIsSeen();
  if (showsLimit && !isSeen) setShowsLimit(false); // while it waited for the contacts, the customer has gone on

  function start() {
    Analytics.track(Events.TRANSFERENCIAS.INTENCION_NUEVA_TRANSFERENCIA_HOME);
    navigation.navigate('SelectContactTransferScreen', { contacts, scheduledTransfer: false });
  }
  function schedule() {
    Analytics.track(Events.TRANSFERENCIAS.INTENCION_TFP_HOME);
    if (home.isOn && scheduledCount >= SCHEDULED_LIMIT) setShowsLimit(true);
    else navigation.navigate('SelectContactTransferScreen', { contacts, scheduledTransfer: true });
  }
  const leave = () => navigation.goBack();

  return (
    <ContainerParent
      withPaddingBottom={false}
      backgroundColor={Colors.newBackgroundGrey}
      testID="TransfersHomeScreen"
    >
      <CollapsibleTabs
        tabIndexInitialize={showTabIndex}
        onChangeTabPromos={setTab}
        collapsibleContent={
          search.isSearching && tab === CONTACTS ? null : (
            <View style={styles.head}>
              <ButtonGroup
                buttons={[
                  {
                    title: getText('transfers.options.newTransfer'),
                    didiSvg: 'more',
                    onPress: start,
                    testID: 'TransferScreen.buttonNewTransfer',
                  },
                  {
                    title: getText('transfers.options.scheduleTransfer'),
                    labelTitle: <NewTag />,
                    didiSvg: 'clock',
                    onPress: schedule,
                  },
                ]}
              />
              <FavouriteContactsBar contacts={contacts} loading={loadingContacts} accounts={accounts} />
            </View>
          )
        }
        tabs={[
          {
            label: getText('transfers.transfersHistory'),
            renderComponent: () =>
              home.isOn ? (
                <TransfersHistoryScreen
                  contacts={contacts}
                  showTransfer={showTransferParam}
                  loadingTransfer={loadingContacts}
                />
              ) : (
                <View style={styles.fill}>
                  <Loader visible />
                </View>
              ),
          },
          {
            label: getText('transfers.contacts'),
            renderComponent: () => (
              <ContactsTab contacts={contacts} loading={loadingContacts} retry={retry} search={search} />
            ),
          },
        ]}
      />
      <AlertModal
        showAlertModal={home.disabled}
        didi="alert_2"
        title={disabled_header}
        subtitle={disabled_body}
        onClose={leave}
        onPressButton={leave}
      />
      <TransferInfoSheet {...info} />
      <ScheduledLimitSheet
        show={showsLimit && !loadingContacts}
        onClose={() => setShowsLimit(false)}
        onSeeTransfers={() => navigation.replace('TransfersHomeScreen', { showTransferParam: true })}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { padding: 16, paddingTop: 8, backgroundColor: Colors.dodgerBlue },
});
