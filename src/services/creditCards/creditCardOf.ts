import { CardSegmentValue } from '@/constants/CardSegment';
import { CurrencySymbol, symbolOf } from '@/constants/currencies';
import { EnumCreditCardStatus } from '@/constants/EnumCards';

import type {
  BankAmount,
  BankCreditCard,
  CardAmount,
  CreditCardDetail,
  CreditCardModel,
} from '../CreditCardsService.types';

const { ARS, USD } = CurrencySymbol;

const shown = ({ value, currency }: BankAmount): CardAmount => ({ value, currency: symbolOf(currency) });

/**
 * Splits amounts into pesos (`ars`) and any other currency (`usd`). The last amount of each side wins. An amount that
 * lacks its value or its currency counts for nothing.
 */
const bySide = (amounts: readonly BankAmount[] = []): { ars?: CardAmount; usd?: CardAmount } =>
  Object.fromEntries(
    amounts
      .filter(({ value, currency }) => value !== undefined && currency)
      .map((amount) => [amount.currency === 'ARS' ? 'ars' : 'usd', shown(amount)]),
  );

function detailOf({ status, detail = {} }: BankCreditCard): CreditCardDetail {
  const { mask, expirationDate } = detail;
  // A card that isn't active yet has no statement, whatever the bank sends along.
  const statement: Exclude<BankCreditCard['detail'], undefined> =
    status === EnumCreditCardStatus.PENDING_ACTIVATION ? {} : detail;
  const { availableAmount, minimumToPay } = statement;
  return {
    mask,
    expirationDate,
    finishDate: statement.finishDate,
    dueDate: statement.dueDate,
    lastDueDate: statement.lastDueDate,
    lastFinishDate: statement.lastFinishDate,
    period: statement.period,
    availableAmount: availableAmount ? shown(availableAmount) : {},
    totalsToPay: {
      ars: { value: 0, currency: ARS },
      usd: { value: 0, currency: USD },
      ...bySide(statement.totalsToPay),
    },
    consumption: { ars: {}, usd: {}, ...bySide(statement.consumptions) },
    minimumToPay: shown({ value: 0, currency: 'ARS', ...minimumToPay }),
    totalToPay: { value: statement.totalToPay?.value ?? 0, currency: ARS },
    totalPaid: { value: statement.totalPaid?.value ?? 0, currency: ARS },
    totalToPayUsd: { value: statement.totalToPayUsd?.value ?? 0, currency: USD },
    totalPaidUsd: { value: statement.totalPaidUsd?.value ?? 0, currency: USD },
  };
}

/** Builds the app's record of a card from the bank's. */
export const creditCardOf = (
  card: BankCreditCard,
  paymentInfo: CreditCardModel['paymentInfo'],
): CreditCardModel => ({
  token: card.token,
  name: 'American Express',
  isActive: true,
  status: card.status,
  segment: card.segment,
  segmentValue: CardSegmentValue[card.segment],
  hasStatements: card.hasStatements,
  paymentAllowed: card.paymentAllowed ?? false,
  cachedActivatedCard: false,
  inDebt: card.inDebt,
  limit: card.limit,
  limits: card.limits,
  detail: detailOf(card),
  paymentInfo,
});
