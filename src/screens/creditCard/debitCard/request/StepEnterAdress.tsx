import { AddressComponent } from '@/components';
import { getText } from '@/i18n/getText';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';

type Props = { addressTypes: readonly AddressType[]; onPress: (address: AddressRecord) => void };

/** The step to enter a new delivery address. */
export const StepEnterAdress = (form: Props) => (
  <AddressComponent title={getText('debit.whereToShip')} {...form} />
);
