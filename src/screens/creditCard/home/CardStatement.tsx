import { useNavigation } from '@react-navigation/native';

import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';

import { CreditCardRetryBox } from '../CreditCardRetryBox';
import type { CreditCardNavigation } from '../CreditCardStackParams';
import { MovementsPreview } from '../movements/MovementsPreview';
import type { useGetMovements } from '../movements/useGetMovements';
import { PaymentStatusBox } from '../status/PaymentStatusBox';
import type { StatementStatus } from '../status/statementStatus';
import { PausedDebitNotice } from './PausedDebitNotice';

type Props = {
  card: CreditCardModel;
  statement: StatementStatus;
  isDebitPaused: boolean;
  purchases: ReturnType<typeof useGetMovements>;
  onRetry: () => void;
};

/** The last statement with its payment state, and the latest purchases. */
export function CardStatement({ card, statement, isDebitPaused, purchases, onRetry }: Props) {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const { detail, token } = card;
  const isInactive = card.status === EnumCreditCardStatus.INACTIVE;
  const { movements, lastMovements, loading, isError, getMovements } = purchases;

  function showAll() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_VER_TODOS_CONSUMOS);
    navigate('CreditCardMovements', { movements, card });
  }

  return (
    <>
      <PaymentStatusBox {...statement} creditCard={card} onRetry={onRetry} />
      {isDebitPaused ? <PausedDebitNotice /> : null}
      {isError ? (
        <CreditCardRetryBox
          title={getText('creditCardMovements.lastMovements')}
          message={getText('creditCardMovements.serviceErrorMessage')}
          retryFunction={getMovements}
        />
      ) : (
        <MovementsPreview
          title={getText(
            isInactive ? 'creditCardWithoutConsumption.title' : 'creditCardMovements.lastMovements',
          )}
          movements={lastMovements}
          isInactiveCard={isInactive}
          token={token}
          detail={detail}
          loading={loading}
          onPressAll={showAll}
        />
      )}
    </>
  );
}
