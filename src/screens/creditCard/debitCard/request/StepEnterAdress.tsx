import { AddressComponent } from '@/components';
import { getText } from '@/i18n/getText';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';

type Props = { addressTypes: readonly AddressType[]; onPress: (address: AddressRecord) => void };

/** Another place for the card to go to. */
export const StepEnterAdress = (form: Props) => (
  <AddressComponent title={getText('debit.whereToShip')} {...form} />
);
