import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ButtonGroup, CollapsibleTabs, ContainerParent, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import type { PhoneContact } from '@/platform/contacts';
import { Analytics } from '@/services/Analytics';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';

import type { ChargePhoneScreenProps } from '../ChargePhoneStackParams';
import { useCharge } from '../charge/useCharge';
import { isPhoneNumber } from '../isPhoneNumber';
import { ContactNumberSheet } from '../sheets/ContactNumberSheet';
import { SavedNumberSheet } from '../sheets/SavedNumberSheet';
import { TopUpAmountSheet } from '../sheets/TopUpAmountSheet';
import { TopUpProviderSheet } from '../sheets/TopUpProviderSheet';
import { ContactsTab } from './ContactsTab';
import { findSaved } from './findContacts';
import { nameOfContact } from './nameOfContact';
import { SavedNumbersCarousel } from './SavedNumbersCarousel';
import { TopUpListNotice } from './TopUpListNotice';
import { TopUpLoadRow } from './TopUpLoadRow';
import { usePhoneHome } from './usePhoneHome';

/** Why the customer chooses a phone company: to top up or save a new number, or to top up a contact of the phone. */
type Purpose = 'charge' | 'add' | 'contact';

/** The first page of the top-ups, for saved numbers, contacts of the phone and new numbers. */
export function ChargePhoneMainScreen({
  navigation,
  route,
}: ChargePhoneScreenProps<'ChargePhoneMainScreen'>) {
  const { searchText = '' } = route.params ?? {};
  const { saved, loads, loading } = usePhoneHome({ leave: backFrom(navigation) });
  const sheets = useSheets<'saved' | 'numbers' | 'provider' | 'amount'>();
  const [chosen, setChosen] = useState<PhoneTopUpContact>();
  const [person, setPerson] = useState<PhoneContact>();
  const [purpose, setPurpose] = useState<Purpose>('charge');
  const charge = useCharge(navigation);

  function enterNumber(next: 'charge' | 'add') {
    Analytics.track(
      next === 'charge' ? Events.INTENCION_NUEVACARGA_CELULAR : Events.INTENCION_AGREGAR_CELULAR,
    );
    setPurpose(next);
    sheets.show('provider');
  }
  function openSaved(contact: PhoneTopUpContact) {
    setChosen(contact);
    sheets.show('saved');
  }
  function openPerson(contact: PhoneContact) {
    setPerson(contact);
    sheets.show('numbers');
  }
  function chargeSaved() {
    Analytics.track(Events.INTENCION_NUEVACARGA_CELULAR);
    sheets.closeThen(() => sheets.show('amount'));
  }
  function choosePersonsNumber(contact: PhoneContact, phoneNumber: string) {
    Analytics.track(Events.INTENCION_NUEVACARGA_CELULAR);
    setChosen({ phoneNumber, phoneOwnerFullName: nameOfContact(contact), provider: '' });
    setPurpose('contact');
    sheets.closeThen(() => sheets.show('provider'));
  }
  function chooseProvider(provider: string) {
    if (purpose !== 'contact')
      return sheets.closeThen(() => navigation.navigate('AddPhoneScreen', { purpose, provider }));
    if (!chosen) return;
    const { phoneNumber, phoneOwnerFullName } = chosen;
    // Many people save numbers with a 0 or 15 in front, or without an area code: they have to complete them.
    if (!isPhoneNumber(phoneNumber))
      return sheets.closeThen(() =>
        navigation.navigate('AddPhoneScreen', {
          purpose: 'charge',
          provider,
          phoneNumber,
          phoneOwnerFullName,
        }),
      );
    setChosen({ ...chosen, provider });
    sheets.closeThen(() => sheets.show('amount'));
  }

  return (
    <ContainerParent
      loading={loading}
      withPaddingBottom={false}
      backgroundColor={Colors.newBackgroundGrey}
      testID="ChargePhoneMainScreen"
    >
      <CollapsibleTabs
        collapsibleContent={
          <View style={styles.head}>
            {saved.answer?.length ? (
              <SavedNumbersCarousel contacts={findSaved(saved.answer, searchText)} onPress={openSaved} />
            ) : null}
            {saved.hasFailed && !saved.answer ? (
              <RetryLink onPress={saved.askAgain} style={styles.retry} />
            ) : null}
            <ButtonGroup
              buttons={[
                {
                  title: getText('chargePhone.newCharge'),
                  didi: 'plus',
                  onPress: () => enterNumber('charge'),
                },
                {
                  title: getText('chargePhone.addNewPhone'),
                  didi: 'tecno',
                  onPress: () => enterNumber('add'),
                },
              ]}
              style={styles.actions}
            />
          </View>
        }
        tabs={[
          {
            label: getText('chargePhone.tabContacts'),
            renderComponent: () => <ContactsTab searchText={searchText} onPress={openPerson} />,
          },
          {
            label: getText('chargePhone.tabLastMovements'),
            renderComponent: () => (
              <FlatList
                nestedScrollEnabled
                keyboardShouldPersistTaps="handled"
                data={loads.answer}
                keyExtractor={(_, index) => String(index)}
                renderItem={({ item }) => <TopUpLoadRow load={item} />}
                ListEmptyComponent={
                  loads.answer ? (
                    <TopUpListNotice title={getText('noMovements')} />
                  ) : (
                    <RetryLink onPress={loads.askAgain} />
                  )
                }
                contentContainerStyle={styles.list}
              />
            ),
          },
        ]}
      />
      {chosen ? (
        <>
          <SavedNumberSheet
            {...sheets.of('saved')}
            contact={chosen}
            onPressEdit={() =>
              sheets.closeThen(() => navigation.navigate('EditContact', { contact: chosen }))
            }
            onPressCharge={chargeSaved}
          />
          <TopUpAmountSheet
            {...sheets.of('amount')}
            phoneNumber={chosen.phoneNumber}
            provider={chosen.provider}
            onSelectAmount={(amount) => sheets.closeThen(() => charge(chosen, amount))}
          />
        </>
      ) : null}
      {person ? (
        <ContactNumberSheet
          {...sheets.of('numbers')}
          contact={person}
          selectPhoneNumber={(phoneNumber) => choosePersonsNumber(person, phoneNumber)}
        />
      ) : null}
      <TopUpProviderSheet
        {...sheets.of('provider')}
        title={getText('chargePhone.companyModal.title')}
        onPressCompany={chooseProvider}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, paddingTop: 8, paddingBottom: 16, backgroundColor: Colors.dodgerBlue },
  actions: { marginHorizontal: 16 },
  retry: { color: Colors.white },
  list: { paddingBottom: END_ROOM },
});
