import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { AddressService } from '@/services/AddressService';
import { Analytics } from '@/services/Analytics';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

import { deliveryAddresses } from './deliveryAddresses';

const { ERROR_SOLICITUD_TC_DOMICILIO_TIPO, ERROR_SOLICITUD_TC_DOMICILIO_DNI } = Events.TARJETA_DE_CREDITO;

/** Loads the addresses for the delivery. If that fails, a message says so, and closing it leaves the page. */
export function useDeliveryAddresses(goBack: () => void) {
  const tell = (event: typeof ERROR_SOLICITUD_TC_DOMICILIO_TIPO, message: string) => () => {
    Analytics.track(event);
    showMessageInfo(message, '', goBack);
  };
  const types = useAnswer({
    ask: () => AddressService.getAddressTypes(),
    onFailure: tell(ERROR_SOLICITUD_TC_DOMICILIO_TIPO, getText('creditCardRequest.addressTypesError')),
  });
  const known = useAnswer({
    about: Boolean(types.answer),
    ask: async () => types.answer && deliveryAddresses(types.answer),
    onFailure: tell(ERROR_SOLICITUD_TC_DOMICILIO_DNI, getText('creditCardRequest.addressesError')),
  });
  return { ...known.answer, loading: types.loading || known.loading };
}
