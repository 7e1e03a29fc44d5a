import { useEffect, useEffectEvent, useState } from 'react';

import { AddressInput, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { staying } from '@/store/ordersOnTheWay';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { submitAddress } from './submitAddress';

type Address = {
  province?: ListEntry;
  locality?: ListEntry | undefined;
  street: string;
  streetNumber: string;
  floor: string;
  dpto: string;
  postalCode?: string | undefined;
};

/** Stores the id of a resumed opening again, in case that of another one has replaced it. */
async function restoreToken(token: string | null | undefined): Promise<void> {
  if (token && token !== (await OnboardingService.getOnboardingToken()))
    await OnboardingService.setOnboardingToken(token);
}

/** The step that asks for the applicant's address. The bank then has all data, and decides. */
export default function OBStepSetAddressScreen({
  navigation,
  route,
}: OBScreenProps<'OBStepSetAddressScreen'>) {
  const [address, setAddress] = useState<Address>({ street: '', streetNumber: '', floor: '', dpto: '' });
  const { loading, waitFor } = useLoading();

  const open = useEffectEvent(() => {
    OnboardingService.setLastOnboardingStep('OBStepSetAddressScreen').catch(noop);
    restoreToken(route.params?.token).catch(noop);
  });
  useEffect(() => open(), []);

  const change = (part: Partial<Address>) => setAddress((before) => ({ ...before, ...part }));
  const { province, locality, floor, dpto, postalCode } = address;
  const street = address.street.trim();
  const streetNumber = address.streetNumber.trim();
  const isWhole = province && locality && postalCode && street && streetNumber;

  function submit() {
    const details = {
      streetName: street,
      streetNumber,
      apartment: dpto,
      floor,
      province: province?.id,
      locality: locality?.id,
      postalCode: postalCode ?? '',
      type: 'DELIVERY' as const,
    };
    void waitFor(staying(submitAddress(navigation, details)));
  }

  return (
    <OpeningPage
      title={getText('OB.stepDataPersonal.title')}
      subtitle={getText('OB.stepDataPersonal.subtitle')}
      progress={{ steps: 6, currentStep: 2 }}
      loading={loading}
      testID="OBStepSetAddressScreen"
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!isWhole}
          onPressButton={submit}
          testID="OBStepSetAddressScreen.continue"
        />
      }
    >
      <AddressInput
        onSelectedProvince={(item) => change({ province: item, locality: undefined })}
        onSelectedLocality={(item) => change({ locality: item })}
        onSelectedStreet={(text) => change({ street: text })}
        onSelectedStreetNumber={(text) => change({ streetNumber: text })}
        onSelectedFloor={(text) => change({ floor: text })}
        onSelectedDpto={(text) => change({ dpto: text })}
        onSelectedPostalCode={(code) => change({ postalCode: code })}
      />
    </OpeningPage>
  );
}
