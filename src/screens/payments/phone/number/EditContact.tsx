import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppPicture, FieldPage, ListItem2, MyButton, PageInput } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import { Colors } from '@/theme/Colors';
import { ask } from '@/utils/ask';
import { useLoading } from '@/utils/useLoading';

import type { ChargePhoneScreenProps } from '../ChargePhoneStackParams';
import { TopUpProviderSheet } from '../sheets/TopUpProviderSheet';
import { editOnce } from './editOnce';
import { isContactChanged } from './isContactChanged';
import { ProviderButton } from './ProviderButton';

/** The page to change a saved number, its owner's name and its company. */
export function EditContact({ navigation, route }: ChargePhoneScreenProps<'EditContact'>) {
  const { contact, newPhoneNumber, newProvider } = route.params;
  const [name, setName] = useState(contact.phoneOwnerFullName);
  const [order] = useState(() => editOnce(contact, backFrom(navigation)));
  const { loading, waitFor } = useLoading();
  const sheets = useSheets<'provider'>();
  const edited = {
    phoneNumber: newPhoneNumber || contact.phoneNumber,
    phoneOwnerFullName: name,
    provider: newProvider ?? contact.provider,
  };

  async function save() {
    const question = {
      title: getText('chargePhone.saveChangesMessage'),
      yes: getText('chargePhone.yesLabel'),
    };
    if (await ask(question)) await waitFor(order(edited));
  }
  function chooseProvider(provider: string) {
    navigation.setParams({ newProvider: provider });
    sheets.close();
  }

  return (
    <>
      <FieldPage
        loading={loading}
        foot={
          <MyButton
            label={getText('chargePhone.modifyLabel')}
            disabled={!isContactChanged(contact, edited)}
            onPressButton={() => void save()}
          />
        }
        testID="EditContact"
      >
        <ProviderButton provider={edited.provider} onPress={() => sheets.show('provider')} />
        <PageInput
          autoCapitalize="words"
          maxLength={10}
          placeholder={getText('chargePhone.enterName')}
          value={name ?? ''}
          onChange={setName}
          styles={styles.name}
          testID="EditContact.inputName"
        />
        <ListItem2
          left={<AppPicture name="tecno" tintColor={Colors.dodgerBlue} />}
          title={edited.phoneNumber}
          right={<AppPicture name="edit" tintColor={Colors.mineShaft} />}
          onPress={() =>
            navigation.navigate('AddPhoneScreen', {
              purpose: 'edit',
              contact,
              phoneNumber: edited.phoneNumber,
              provider: edited.provider,
            })
          }
          style={styles.number}
        />
      </FieldPage>
      <TopUpProviderSheet
        {...sheets.of('provider')}
        title={getText('chargePhone.companyModal.modifyTitle')}
        selectedCompany={edited.provider}
        onPressCompany={chooseProvider}
      />
    </>
  );
}

const styles = StyleSheet.create({
  name: { marginVertical: 24 },
  number: {
    alignSelf: 'stretch',
    minHeight: 56,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
