import { useState } from 'react';

import { MyButton, RadioGroupList } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { RequestPage } from './RequestPage';
import { useDeliveryAddresses } from './useDeliveryAddresses';

/** The second step of a card request: the delivery address, either one that the bank knows or a new one. */
export function CreditCardRequestStep2({ navigation, route }: RequestScreenProps<'CreditCardRequestStep2'>) {
  const isUpgrade = route.params?.isUpgrade ?? false;
  const { addresses = [], freeTypes = [], loading } = useDeliveryAddresses(() => navigation.goBack());
  const [chosen, setChosen] = useState(0);
  const address = addresses[chosen];

  function goOn() {
    if (!address) return;
    SessionStore.creditCardRequest.address = address;
    Analytics.track(Events.TARJETA_DE_CREDITO.CONFIRMAR_DOMICILIO_ACTUAL_TC);
    navigation.navigate('CreditCardRequestStep3', { saveAddress: false, isUpgrade });
  }
  const enterAnother = () =>
    navigation.navigate('RequestCreditCardStack', {
      screen: 'CreditCardRequestAddress',
      params: { addressTypeFilter: freeTypes, isUpgrade },
    });

  return (
    <RequestPage
      step={1}
      title={getText('creditCardRequest.whereReceive')}
      loading={loading}
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!address}
          onPressButton={goOn}
          testID="CreditCardRequestStep2.buttonContinue"
        />
      }
      testID="CreditCardRequestStep2"
    >
      <RadioGroupList
        data={addresses.map(({ title, addressType }, index) => ({
          title,
          subtitle: addressType.type,
          value: index,
          selected: index === chosen,
          onPress: setChosen,
        }))}
      />
      <RadioGroupList
        data={[
          {
            title: getText('creditCardRequest.otherAddress'),
            value: undefined,
            selected: false,
            onPress: enterAnother,
          },
        ]}
      />
    </RequestPage>
  );
}
