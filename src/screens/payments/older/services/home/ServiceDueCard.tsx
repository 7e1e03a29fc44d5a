import { ActionCard, BodyText, SecondLine, Title } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ServiceDebt } from '@/services/PaymentService.types';
import Formatter from '@/utils/Formatter';

type Props = { service: ServiceDebt; onPressAction: () => void; onPressDots: () => void };

/** A card for a saved service with a due bill. */
export const ServiceDueCard = ({ service, onPressAction, onPressDots }: Props) => (
  <ActionCard action={getText('payments.pay')} onPressAction={onPressAction} onPressDots={onPressDots}>
    <Title text={service.organizationDescription} />
    <SecondLine
      text={
        service.amount && service.paymentDue
          ? `${getText('payments.duesOn')}${Formatter.date(service.paymentDue)}`
          : ''
      }
    />
    <SecondLine text={service.clientId} />
    <BodyText bold text={Formatter.currency(service.amount, symbolOf(service.currency ?? ''))} />
  </ActionCard>
);
