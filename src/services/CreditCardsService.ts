import { CardSegment } from '@/constants/CardSegment';
import { PaymentEmun } from '@/constants/Constants';
import { LUMONET_URL } from '@/constants/config';
import { symbolOf } from '@/constants/currencies';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { CACHED_ACTIVATED_CREDIT_CARD, CACHED_REQUEST_CREDIT_CARD } from '@/constants/storageKeys';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';
import { sortList } from '@/utils/lists';
import { briefly } from '@/utils/openCalls';

import { addressGaps } from './addressGaps';
import type * as T from './CreditCardsService.types';
import { creditCardOf } from './creditCards/creditCardOf';
import { hasPayments } from './creditCards/hasPayments';
import { isComing } from './creditCards/isComing';
import { isMarked } from './creditCards/isMarked';
import { isMethodChanging } from './creditCards/isMethodChanging';
import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import { newestAnswer } from './newestAnswer';
import { perSession } from './perSession';
import type { SavingAccount } from './SavingAccountService.types';
import { saveDocument } from './saveDocument';

const API_URL = `${LUMONET_URL}api/v1`;
const CARDS_URL = `${API_URL}/credit-cards`;

/** Tokens come from the bank and may hold any character. */
const urlOf = (token: string, path = '') => `${CARDS_URL}/${encodeURIComponent(token)}${path}`;

const { APPROVED, AVAILABLE, IN_PROGRESS, INACTIVE, PENDING_ACTIVATION } = EnumCreditCardStatus;

/** Whether a cancelled card has a debt, or had one since its last statement closed: it mustn't vanish once paid. */
const hasLastDebt = ({ status, detail }: T.BankCreditCard) =>
  status === INACTIVE &&
  [
    detail?.totalToPay,
    detail?.totalToPayUsd,
    detail?.totalPaid,
    detail?.totalPaidUsd,
    ...(detail?.totalsToPay ?? []),
  ].some((amount) => amount && amount.value > 0);

/**
 * Puts the customer's own card first, the only one that screens show in full and let customers pay: one in use or else
 * a cancelled one with a debt. Without either, a card on its way still comes before one that is only offered.
 */
function ownFirst(cards: T.BankCreditCard[]): T.BankCreditCard[] {
  const [first] = cards;
  if (first?.status === APPROVED) return cards;
  const candidates = [
    cards.filter(({ status }) => status === APPROVED).reverse(),
    cards.filter(hasLastDebt),
    first?.status === AVAILABLE ? cards.filter(isComing) : [],
  ];
  const own = candidates.find(({ length }) => length > 0) ?? [];
  return [...own, ...cards.filter((card) => !own.includes(card))];
}

const debitAccountOf = ({ account, subAccount, operationType }: SavingAccount) => ({
  accountNumber: account,
  operation: 0,
  subOperation: subAccount,
  operationType,
});

const BENEFIT_GAPS = { benefits: [{ title: '' }] } as const;

/** A document of the bank's, as a PDF in Base64. */
type Template = { template: string };

const keepNewest = newestAnswer<T.CreditCardModel[]>((creditCards) =>
  AppActions.setCreditCards({ creditCards }),
);

async function paymentInfoOf({ token, status }: T.BankCreditCard): Promise<T.CreditCardModel['paymentInfo']> {
  try {
    const info = await briefly(() => CreditCardsService.getPaymentInfo(token, status), PATIENCE_MS);
    // Meanwhile the bank names the new method, but may still use the old one for this statement.
    if (isMethodChanging(info)) return { status: info.status, stopDebit: info.stopDebit ?? false };
    return info.paymentType ? info : undefined;
  } catch (error) {
    // Any other failure leaves the method unknown: a card on automatic debit must not ask to be paid by hand.
    return ServiceError.from(error).status === 404 ? {} : undefined;
  }
}

/** How each card that is or was in use is paid, by its token, and the number of orders when the bank was asked. */
const methods = perSession(
  () => new Map<string, { info: T.CreditCardModel['paymentInfo']; orders: number }>(),
);

/** Loads how a card is paid. If that fails, the last answer stays, unless an order may have changed it since. */
async function loadMethod(card: T.BankCreditCard): Promise<void> {
  const known = methods();
  const { orders } = bankNews();
  const info = await paymentInfoOf(card);
  const last = known.get(card.token);
  const isNewer = !last || last.orders < orders || (last.orders === orders && info);
  if (isNewer) known.set(card.token, { info, orders });
}

async function askCards(
  cuil: string,
  coreAccountNumber: string,
  isRefresh: boolean,
): Promise<T.CreditCardModel[]> {
  const request = HttpClient.get(CARDS_URL, { cuil, 'core-account-number': coreAccountNumber });
  const gaps = { limits: [{ amount: {} }] } as const;
  const listed: T.BankCreditCard[] = await (isRefresh ? request.list(gaps) : request.listOrNone(gaps));
  const cards = ownFirst(listed);
  const used = cards.filter(({ status }) => hasPayments(status));
  await Promise.all(used.filter(({ token }) => !isRefresh || !methods().has(token)).map(loadMethod));
  // The device only stores that a card was requested or activated, not which one: it can only be the newest.
  const newest = cards.find(isComing) ?? cards.findLast(({ status }) => status === AVAILABLE) ?? cards.at(-1);
  // After a refusal the bank lists no card: the mark has to go all the same, or nobody could request one again.
  const status = newest?.status ?? EnumCreditCardStatus.DISABLED;
  const cachedRequestCard = await CreditCardsService.isCachedRequestCard(status);
  const cachedActivatedCard = await CreditCardsService.isCachedActivatedCard(status);
  return cards.map((card) => ({
    ...creditCardOf(card, used.includes(card) ? methods().get(card.token)?.info : {}),
    ...(card === newest && { cachedRequestCard, cachedActivatedCard }),
  }));
}

/** The credit card: the customer's cards, their statements, payments, requests and promotions. */
export const CreditCardsService = {
  /** The carrier's status code for a delivered card. */
  trackingStatus: { delivered: 10 },

  /**
   * Loads the cards into the store. With `isRefresh`, the bank isn't asked again how a card is paid, even if that call
   * failed.
   */
  getCreditCards: (
    cuil: string,
    coreAccountNumber: string,
    { isRefresh = false } = {},
  ): Promise<T.CreditCardModel[]> =>
    keepNewest(() => askCards(cuil, coreAccountNumber, isRefresh), { isPart: isRefresh }),

  getCreditCardDetail: (token: string): Promise<unknown> => HttpClient.get(urlOf(token, '/account')).record(),

  async getLastMovements(
    token: string,
  ): Promise<{ liquidatedMovements: T.CardMovement[]; pendingMovements: T.CardMovement[] }> {
    const gaps = [{ amount: {}, establishment: '' }] as const;
    const { liquidatedMovements, notLiquidatedMovements } = await HttpClient.get(
      urlOf(token, '/last-movements'),
    ).record<Record<'liquidatedMovements' | 'notLiquidatedMovements', T.BankCardMovement[]>>({
      liquidatedMovements: gaps,
      notLiquidatedMovements: gaps,
    });
    const map = (movements: T.BankCardMovement[], pending: boolean) =>
      movements.map((movement) => CreditCardsService.mapper({ ...movement, pending }));
    return {
      liquidatedMovements: map(liquidatedMovements, false),
      pendingMovements: map(notLiquidatedMovements, true),
    };
  },

  mapper: ({ amount, date, ticket, pending, establishment }: T.BankCardMovement): T.CardMovement => ({
    amount: amount.value,
    symbol: symbolOf(amount.currency),
    date,
    ticket,
    description: establishment,
    pending: pending ?? false,
  }),

  /** Returns a card's statements, the latest first. */
  async getLastStatements(token: string): Promise<T.CardStatement[]> {
    const statements = await HttpClient.get(urlOf(token, '/last-statements')).noLog().list<T.CardStatement>();
    return sortList(statements, 'month', true);
  },

  /** Returns a month's payments to all of the customer's credit cards, the latest first. */
  async getReceiptOfPayments(month: string): Promise<T.PaymentReceiptEntry[]> {
    const payments = await HttpClient.get(`${CARDS_URL}/payments/history`, {
      month,
    }).list<T.PaymentReceiptEntry>();
    return sortList(payments, 'date', true);
  },

  getStatements: (token: string, finishDate: string): Promise<{ base64: string }> =>
    HttpClient.get(urlOf(token, `/statements/${encodeURIComponent(finishDate)}`)).record(),

  getPayConstancy: (payment: T.PayConstancyRequest): Promise<Template> =>
    HttpClient.post(`${API_URL}/template/credit-card-ticket`, payment).changesNothing().record(),

  async getBenefits(cards: readonly Pick<T.CreditCardModel, 'segment'>[]): Promise<T.BenefitSegment[]> {
    const segments = await HttpClient.get(`${CARDS_URL}/benefits/AMEX`).listIn<T.BenefitSegment>(
      'segments',
      BENEFIT_GAPS,
    );
    return segments.filter(({ type }) => cards.some(({ segment }) => segment === type));
  },

  async getBenefitsHighlights(): Promise<T.BenefitSegment[]> {
    const segments = await HttpClient.get(`${CARDS_URL}/highlight-benefits/AMEX`).listIn<T.BenefitSegment>(
      'segments',
      BENEFIT_GAPS,
    );
    return segments.filter(({ type }) => type === CardSegment.BLACK);
  },

  /** Moves money, in the account's currency: never retry it without asking the customer. */
  async pay({ card, account, amount }: T.CardPayment): Promise<void> {
    await HttpClient.post(urlOf(card.token, '/payments'), {
      amount: { value: amount, currency: account.currency },
      debitAccount: { branch: { code: account.branch }, ...debitAccountOf(account) },
    }).done();
  },

  createCreditCard: (
    address: T.RequestAddress,
    card: Pick<T.CreditCardModel, 'segment'>,
    paymentMethod: T.RequestPaymentMethod,
    documentType: string,
    documentNumber: string,
    account: SavingAccount,
  ): Promise<unknown> =>
    HttpClient.post(CARDS_URL, {
      document: { type: documentType, number: documentNumber },
      coreAccountNumber: account.account,
      brand: 'AMEX',
      segment: card.segment,
      paymentType: paymentMethod.key,
      deliveryAddressType: address.addressType.type,
      automaticDebit: { debitSize: paymentMethod.id, debitAccount: debitAccountOf(account) },
    }).done(),

  /** Writes the terms of a request to a file and gives its path. */
  async termAndCond(
    address: T.TermsAddress,
    product: string,
    accountNumber: string,
    segment: string,
  ): Promise<string> {
    const { template } = await HttpClient.post(`${API_URL}/template/credit-card-request`, {
      accountNumber,
      deliveryAddress: {
        address: `${address.street} ${address.gateNumber} `,
        locality: address.location.description,
        postalCode: address.zipCode,
        province: address.province.description,
      },
      dni: SessionStore.user.dni,
      product,
      segment,
    })
      .changesNothing()
      .record<Template>();
    return saveDocument('terminos_condiciones_tarjeta_credito.pdf', template);
  },

  /** Writes the list of charges to a file and gives its path. */
  async annexesPrice(): Promise<string> {
    const { template } = await HttpClient.get(`${API_URL}/template/pricing-credit-card`).record<Template>();
    return saveDocument('ver_comisiones_tarjeta_credito.pdf', template);
  },

  /** Pauses the next automatic debit. */
  stopDebit: (token: string): Promise<unknown> =>
    HttpClient.put(urlOf(token, '/payments/automatic-debit')).withParams({ action: 'STOP' }).done(),

  tracking: (token: string): Promise<T.CreditCardTrackingStep[]> =>
    HttpClient.get(urlOf(token, '/tracking')).list(),

  deliveryAddress: (token: string): Promise<T.CardDeliveryAddress> =>
    HttpClient.get(urlOf(token, '/delivery-address')).record(addressGaps),

  /** Throws for a card that has never been in use: it has no payment method yet. */
  async getPaymentInfo(token: string, status: string): Promise<T.CreditCardPaymentInfo> {
    if (!hasPayments(status)) throw new Error('error');
    const info = await HttpClient.get(urlOf(token, '/payments')).record<T.CreditCardPaymentInfo>();
    return { ...info, stopDebit: Boolean(info.stopDebit || info.automaticDebit?.stopDebit) };
  },

  getPromos: (): Promise<T.PromotionSegment[]> =>
    HttpClient.get(`${CARDS_URL}/promotions/AMEX`).listIn('segments', { promotions: [] }),

  getPromosHighlights: (): Promise<{ segments: T.PromotionSegment[] }> =>
    HttpClient.get(`${CARDS_URL}/highlight-promotions/AMEX`).record(),

  async getCardActive(): Promise<T.ActiveCard[]> {
    const cardsActive = await HttpClient.get(`${API_URL}/cards/active-cards`).list<T.ActiveCard>();
    AppActions.setCardsActive({ cardsActive });
    return cardsActive;
  },

  async addToWaitingList(): Promise<void> {
    const cuil = encodeURIComponent(SessionStore.user.taxInfo.docId);
    await HttpClient.post(`${CARDS_URL}/waitinglist/${cuil}`).done();
  },

  getCardDetail: (id: string): Promise<T.CardPrivateData> =>
    HttpClient.get(`${API_URL}/cards/${encodeURIComponent(id)}/card-details`).record(),

  async getCreditCardsOfferAvailable(cuil: string, coreAccountNumber: string): Promise<T.CreditCardOffer> {
    const creditCardsOfferAvailable = await HttpClient.get(`${CARDS_URL}/credit-cards-available`, {
      cuil,
      'core-account-number': coreAccountNumber,
    }).record<T.CreditCardOffer>({ creditCardsAvailable: [] });
    AppActions.serCreditCardsOfferAvailable({ creditCardsOfferAvailable });
    return creditCardsOfferAvailable;
  },

  createUpgrade: ({
    brand,
    segment,
    deliveryAddressType,
    limit,
    coreAccountNumber,
  }: T.CardUpgrade): Promise<unknown> =>
    HttpClient.post(`${CARDS_URL}/upgrade-tc`, {
      brand,
      segment,
      deliveryAddressType,
      limit,
      coreAccountNumber,
    }).done(),

  isCachedRequestCard: (status: EnumCreditCardStatus) =>
    isMarked(CACHED_REQUEST_CREDIT_CARD, status, AVAILABLE),

  activateCard: (lastFourDigits: string, expirationDate: string | undefined): Promise<unknown> =>
    HttpClient.put(`${CARDS_URL}/credit-card-active`, { lastFourDigits, expirationDate }).done(),

  isCachedActivatedCard: (status: EnumCreditCardStatus) =>
    isMarked(CACHED_ACTIVATED_CREDIT_CARD, status, IN_PROGRESS, PENDING_ACTIVATION),

  changePaymentMethod: ({
    paymentType,
    token,
    account,
  }: {
    paymentType: T.RequestPaymentMethod;
    token: string;
    account: SavingAccount;
  }): Promise<unknown> =>
    HttpClient.put(urlOf(token, '/payments'), {
      paymentType: paymentType.key,
      automaticDebit:
        paymentType.key === PaymentEmun.MANUAL
          ? {}
          : { debitSize: paymentType.id, debitAccount: debitAccountOf(account) },
    }).done(),
};
