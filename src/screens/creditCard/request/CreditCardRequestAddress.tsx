import { useState } from 'react';
import { View } from 'react-native';

import { AddressInput, MyButton, SearchableListModal, SelectButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { AddressService } from '@/services/AddressService';
import type { AddressType } from '@/services/AddressService.types';
import { Analytics } from '@/services/Analytics';
import type { ListEntry } from '@/services/OnboardingService.types';
import SessionStore from '@/store/SessionStore';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { taxIdentity } from '../taxIdentity';
import { addressTitle } from './addressTitle';
import { deliveryAddresses } from './deliveryAddresses';
import { RequestPage } from './RequestPage';

type Typed = {
  addressType?: AddressType;
  province?: ListEntry;
  location?: ListEntry | undefined;
  postalCode?: string | undefined;
  street: string;
  gateNumber: string;
  floor: string;
  apartment: string;
};

/** The form for a new delivery address. It is only stored at the bank when the customer confirms the card. */
export function CreditCardRequestAddress({
  navigation,
  route,
}: RequestScreenProps<'CreditCardRequestAddress'>) {
  const { addressTypeFilter = [], isUpgrade = false } = route.params;
  // The bank stores one address of each type, so the free types change once this address is stored.
  const { answer } = useAnswer({
    ask: async () => deliveryAddresses(await AddressService.getAddressTypes()),
  });
  const freeTypes = answer?.freeTypes ?? addressTypeFilter;
  const [typed, setTyped] = useState<Typed>({ street: '', gateNumber: '', floor: '', apartment: '' });
  const [isChoosing, setChoosing] = useState(false);
  const change = (part: Partial<Typed>) => setTyped((before) => ({ ...before, ...part }));
  const { addressType: typedType, province, location, postalCode, ...place } = typed;
  const addressType = freeTypes.find(({ type }) => type === typedType?.type);
  const street = place.street.trim();
  const gateNumber = place.gateNumber.trim();
  const isWhole = addressType && province && location && postalCode && street && gateNumber;

  function openTypes() {
    if (freeTypes.length > 0) setChoosing(true);
    else showMessageInfo(getText('moreInformation.info')); // the customer has an address of each type
  }
  function goOn() {
    if (!isWhole) return;
    const address = { ...place, street, gateNumber };
    const { type: docType, number: docNumber } = taxIdentity();
    SessionStore.creditCardRequest.address = {
      ...address,
      addressType,
      province,
      location,
      postalCode,
      docType,
      docNumber,
      title: addressTitle(address),
    };
    Analytics.track(Events.TARJETA_DE_CREDITO.CONFIRMAR_OTRO_DOMICILIO_TC);
    navigation.navigate('CreditCardRequestStep3', { saveAddress: true, isUpgrade });
  }

  return (
    <RequestPage
      step={1}
      title={getText('creditCardRequest.whereReceive')}
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!isWhole}
          onPressButton={goOn}
          testID="CreditCardRequestAddress.buttonContinue"
        />
      }
      testID="CreditCardRequestAddress"
    >
      <View>
        <SelectButton
          label={getText('creditCardRequest.addressType')}
          text={addressType?.description}
          onPress={openTypes}
          testID="CreditCardRequestAddress.type"
        />
      </View>
      <AddressInput
        onSelectedProvince={(item) => change({ province: item, location: undefined })}
        onSelectedLocality={(item) => change({ location: item })}
        onSelectedStreet={(text) => change({ street: text })}
        onSelectedStreetNumber={(text) => change({ gateNumber: text })}
        onSelectedFloor={(text) => change({ floor: text })}
        onSelectedDpto={(text) => change({ apartment: text })}
        onSelectedPostalCode={(code) => change({ postalCode: code })}
      />
      <SearchableListModal
        visible={isChoosing}
        data={freeTypes}
        modalTitle={getText('creditCardRequest.addressType')}
        handleSelection={(item) => {
          change({ addressType: item });
          setChoosing(false);
        }}
        handleCancel={() => setChoosing(false)}
      />
    </RequestPage>
  );
}
