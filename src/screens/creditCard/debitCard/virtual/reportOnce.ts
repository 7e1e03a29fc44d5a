import { CARD_REPORTS_PHONE } from '@/constants/config';
import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { DebitCardService } from '@/services/DebitCardService';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';
import { openPhone } from '@/utils/openers';

import { isCardIn } from '../isCardIn';

const { ACTIVE, DENUNCIATE } = EnumCardStatus;

function showRefusal(error: unknown) {
  const isLimit = ServiceError.from(error).status === 422;
  const words = isLimit && {
    title: getText('debit.virtualCardReportLimit.title'),
    subtitle: getText('debit.virtualCardReportLimit.subtitle'),
    linkText: { text: CARD_REPORTS_PHONE, onPress: () => void openPhone(CARD_REPORTS_PHONE) },
  };
  showErrorSheet({ ...words });
}

type Report = { account: string; token: string; onReported: () => void };

/** Blocks a virtual card for good; the bank makes another one. */
export const reportOnce = ({ account, token, onReported }: Report) =>
  changeOnce<void>({
    send: () => DebitCardService.changeStatus(account, ACTIVE, DENUNCIATE, token),
    isDone: () => isCardIn(DENUNCIATE, { account, token }),
    onRefused: showRefusal,
    onAccepted: onReported,
    place: getText('myCard'),
  });
