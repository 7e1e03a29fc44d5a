import { CARD_REPORTS_PHONE } from '@/constants/config';
import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { DebitCardService } from '@/services/DebitCardService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { timeout } from '@/utils/wait';

import { debitCardSender } from '../debitCardSender';

const { ACTIVE, DENUNCIATE } = EnumCardStatus;

function showRefusal(error: unknown) {
  const isLimit = ServiceError.from(error).status === 422;
  const words = isLimit && {
    title: getText('debit.virtualCardReportLimit.title'),
    subtitle: getText('debit.virtualCardReportLimit.subtitle', { phone: CARD_REPORTS_PHONE }),
  };
  AppActions.showError({ errorModal: { show: true, ...words } });
}

type Report = { account: string; token: string; onReported: () => void };

/** Blocks a virtual card for good; the bank makes another one. What follows waits until the question has left. */
export const reportOnce = ({ account, token, onReported }: Report) =>
  orderOnce<void, unknown>({
    send: debitCardSender({
      about: `report ${token}`,
      account,
      send: () => DebitCardService.changeStatus(account, ACTIVE, DENUNCIATE, token),
      isDone: (card) => card.token === token && card.status === DENUNCIATE,
    }),
    onRefused: (error) => timeout(500).then(() => showRefusal(error)),
    onAccepted: () => void timeout(500).then(onReported),
    adviceWhenLost: getText('lostAnswer.card'),
  });
