import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import {
  ModalCreditCardLimits,
  ModalDeleteCreditCard,
  ModalPlasticReplacement,
  ModalTravelNotice,
} from '@/components';
import { DotsMenu } from '@/components/modals/DotsMenu';
import { modalsGone } from '@/components/modals/openModals';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText, type TextKey } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { isComing } from '@/services/creditCards/isComing';
import { useStore } from '@/store/useStore';

import type { CreditCardNavigation } from '../CreditCardStackParams';

const events = Events.TARJETA_DE_CREDITO;

type Notice = 'limits' | 'travelNotice' | 'repoPlastic' | 'deleteCard';

type Entry = {
  label: string;
  /** The last part of the entry's `testID`. */
  name?: string;
  event?: keyof typeof events;
  onPress: () => void;
};

/** Everything that can be done with the card. */
export function CreditCardMenu({ card }: { card: CreditCardModel }) {
  const navigation = useNavigation<CreditCardNavigation<'CreditCardMainScreen'>>();
  const [open, setOpen] = useState<Notice>();
  const close = () => setOpen(undefined);
  const { token, status, detail, segment } = card;
  const coming = useStore(({ app }) => app.creditCards?.find(isComing));

  async function show(notice: Notice) {
    await modalsGone();
    if (notice === 'limits') Analytics.track(events.TC_VER_LIMITES);
    setOpen(notice);
  }
  const notice = (key: TextKey, name: Notice, event: keyof typeof events): Entry => ({
    label: getText(key),
    name,
    event,
    onPress: () => void show(name),
  });

  const whileInUse: Entry[] = [
    { label: getText('actions.watchLimits'), name: 'watchLimits', onPress: () => void show('limits') },
    {
      label: getText('actions.showBenefits'),
      name: 'showBenefits',
      event: 'TC_VER_BENEFICIOS',
      onPress: () =>
        navigation.navigate('BenefitsCreditCardScreen', {
          showBenefits: true,
          title: getText('accountMovements.benefits'),
        }),
    },
  ];
  const entries: Entry[] = [
    {
      label: getText('pay'),
      onPress: () => navigation.navigate('PaymentCreditCardHowToPayScreen', { card }),
    },
    {
      label: getText('statements.yourStatementsAndPayments'),
      name: 'showStatements',
      event: 'TC_VER_RESUMEN',
      onPress: () => navigation.navigate('ShowStatementsScreen', { token, detail }),
    },
    {
      label: getText('actions.changePaymentMethod'),
      name: 'changePaymentMethod',
      event: 'TC_INTENCION_CAMBIAR_METODO',
      onPress: () => navigation.navigate('CreditCardPaymentMethod', { token, status }),
    },
    ...(status === EnumCreditCardStatus.INACTIVE ? [] : whileInUse),
    {
      label: getText('promos'),
      name: 'promos',
      event: 'VER_PROMOCIONES_TC',
      onPress: () => navigation.navigate('PromosScreen', { card, showTabTC: true }),
    },
    notice('actions.travelNotice', 'travelNotice', 'TC_INTENCION_AVISO_VIAJE'),
    notice('actions.repoPlastic', 'repoPlastic', 'TC_INTENCION_REPOSICION_PLASTICO'),
    {
      label: getText('actions.tracking'),
      name: 'tracking',
      event: 'TC_INTENCION_SEGUIMIENTO_ENVIO',
      onPress: () => navigation.navigate('CreditCardTrackingScreen', { card: coming ?? card }),
    },
    notice('actions.deleteCard', 'deleteCard', 'TC_INTENCION_PEDIDO_BAJA'),
  ];

  return (
    <>
      <DotsMenu
        entries={entries.map(({ label, name, event, onPress }) => ({
          label,
          onPress() {
            if (event) Analytics.track(events[event]);
            onPress();
          },
          ...(name && { testID: `CreditCardMenu.buttonAction.${name}` }),
        }))}
        testID="CreditCardMenu.buttonOptions"
      />
      <ModalCreditCardLimits card={card} visible={open === 'limits'} onClose={close} />
      <ModalTravelNotice segment={segment} visible={open === 'travelNotice'} onCancel={close} />
      <ModalPlasticReplacement visible={open === 'repoPlastic'} onCancel={close} />
      <ModalDeleteCreditCard visible={open === 'deleteCard'} onClose={close} />
    </>
  );
}
