import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemSelector } from '@/components/buttons/ItemSelector';
import { MyButton } from '@/components/buttons/MyButton';
import { RetryLink } from '@/components/buttons/RetryLink';
import { StepPage } from '@/components/layout/StepPage';
import { ListBottomModal } from '@/components/modals/ListBottomModal';
import { Loader } from '@/components/progress/Loader';
import { getText } from '@/i18n/getText';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';
import { OnboardingService } from '@/services/OnboardingService';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

import { type AddressDraft, addressOf, canFill, changeAddress, emptyAddress } from './addressDraft';
import { LocalityField } from './LocalityField';
import { TextInput } from './TextInput';

type Props = {
  title: string;
  /** The types that the new address can have. */
  addressTypes: readonly AddressType[];
  onPress: (address: AddressRecord) => void;
};

const texts = {
  street: { maxLength: 200, autoCapitalize: 'words' },
  gateNumber: { maxLength: 10, inputMode: 'numeric' },
  floor: { maxLength: 200 },
  apartment: { maxLength: 10, autoCapitalize: 'characters' },
  zipCode: { maxLength: 10, inputMode: 'numeric' },
} as const;

/** A form for a new address, from its type and province down to the apartment. */
export function AddressComponent({ title, addressTypes, onPress }: Props) {
  const [draft, setDraft] = useState(emptyAddress);
  const [list, setList] = useState<'addressType' | 'province'>();
  const provinces = useAnswer({ isFixed: true, ask: () => OnboardingService.provinces() });
  // The bank keeps one address of each type, so a type that was saved meanwhile is no longer available.
  const addressType = addressTypes.find(({ type }) => type === draft.addressType?.type);
  const address = addressOf({ ...draft, addressType });

  const set = <Name extends keyof AddressDraft>(name: Name, value: AddressDraft[Name]) =>
    setDraft((before) => changeAddress(before, name, value));
  const field = (name: keyof typeof texts) => ({
    ...texts[name],
    label: getText(`debit.${name === 'gateNumber' ? 'number' : name}`),
    placeholder: getText(`debit.${name === 'gateNumber' ? 'number' : name}`),
    value: draft[name],
    disabled: !canFill(draft, name),
    onChange: (text: string) => set(name, name === 'apartment' ? text.toUpperCase() : text),
    testID: `AddressComponent.${name}`,
  });
  function openTypes() {
    if (addressTypes.length > 0) setList('addressType');
    else showMessageInfo(getText('moreInformation.info')); // the customer has an address of each type
  }
  function openProvinces() {
    if (!provinces.answer && !provinces.loading) provinces.askAgain();
    setList('province');
  }
  const closeList = () => setList(undefined);

  return (
    <StepPage
      title={title}
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!address}
          onPressButton={() => address && onPress(address)}
          testID="AddressComponent.buttonContinue"
        />
      }
    >
      <ItemSelector
        title={addressType?.description ?? getText('debit.addressType')}
        onPress={openTypes}
        testID="AddressComponent.addressType"
      />
      <ItemSelector
        title={draft.province?.description ?? getText('debit.province')}
        disabled={!canFill(draft, 'province')}
        onPress={openProvinces}
        testID="AddressComponent.province"
      />
      <LocalityField
        key={draft.province?.id}
        province={draft.province}
        locality={draft.location}
        onChange={(location) => set('location', location)}
      />
      <TextInput {...field('street')} />
      <View style={styles.row}>
        <TextInput {...field('gateNumber')} styles={styles.half} />
        <TextInput {...field('floor')} styles={styles.half} />
      </View>
      <View style={styles.row}>
        <TextInput {...field('apartment')} styles={styles.half} />
        <TextInput {...field('zipCode')} styles={styles.half} />
      </View>

      <ListBottomModal
        visible={list === 'addressType'}
        items={addressTypes}
        onPress={(type) => {
          closeList();
          set('addressType', type);
        }}
        onClose={closeList}
      />
      <ListBottomModal
        visible={list === 'province'}
        items={provinces.answer}
        onPress={(province) => {
          closeList();
          set('province', province);
        }}
        onClose={closeList}
      >
        {provinces.answer ? null : provinces.loading ? (
          <Loader visible />
        ) : (
          <RetryLink onPress={provinces.askAgain} />
        )}
      </ListBottomModal>
    </StepPage>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 }, half: { flex: 1 } });
