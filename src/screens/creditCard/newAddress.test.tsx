import { fireEvent, screen } from '@testing-library/react-native';

import { getText } from '@/i18n/getText';
import { AddressService } from '@/services/AddressService';
import { OnboardingService } from '@/services/OnboardingService';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';
import { renderScreen } from '@/utils/testing/renderScreen';

import { StepEnterAdress } from './debitCard/request/StepEnterAdress';
import { CreditCardRequestAddress } from './request/CreditCardRequestAddress';

const DebitCardForm = () => <StepEnterAdress addressTypes={[]} onPress={noop} />;

test.each([
  ['credit card', CreditCardRequestAddress, 'CreditCardRequestAddress.type'],
  ['debit card', DebitCardForm, 'AddressComponent.addressType'],
] as const)(
  'who has an address of each type reads how to change one, in the form for a %s',
  async (_, Form, selector) => {
    jest.spyOn(AddressService, 'getAddressTypes').mockRejectedValue(new Error());
    jest.spyOn(OnboardingService, 'provinces').mockResolvedValue([]);
    const show = jest.fn();
    Message.current = { show } as never;
    await renderScreen(Form, { addressTypeFilter: [] });
    await fireEvent.press(screen.getByTestId(selector));
    expect(show.mock.calls[0]).toContain(getText('moreInformation.info'));
  },
);
