/** The size in which card pictures are drawn. */
export const CardGenericWidth = { width: 320, height: 180 } as const;

export const DEFAULT_SHADOW = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 0.5 },
  shadowOpacity: 0.15,
  shadowRadius: 1.7,
  elevation: 1,
} as const;

export const personTypes = { NATURAL_PERSON: 'CUIL', LEGAL_PERSON: 'CUIT' } as const;

/** What a deep link can make a screen open. */
export const DLTargets = { MEP_HOW_IT_WORKS: 'MEP_HOW_IT_WORKS' } as const;

export const CryptoLearning = {
  BITCOIN: { imageUrl: 'learningBitcoin' },
  CASHVSCRYPTO: { imageUrl: 'learningCashvsCrypto' },
  WHATOTHERCRYPTOS: { imageUrl: 'learningWhatOtherCryptos' },
  WHATSISBLOCKCHAIN: { imageUrl: 'learningWhatIsBlockChain' },
} as const;

/** The steps of a card's delivery. */
export const TrackingEnum = {
  deliveryRequestSub: 'DELIVERY_REQUESTED_SUB',
  requestCard: 'REQUESTED_CARD',
  createCard: 'CREATED_CARD',
  deliveryRequested: 'DELIVERY_REQUESTED',
  deliveryResult: 'DELIVERY_RESULT',
  physicalCardInDelivery: 'PHYSICAL_CARD_IN_DELIVERY',
  deliveryInProcess: 'DELIVERY_IN_PROCESS',
  physicalCardInBranch: 'PHYSICAL_CARD_IN_BRANCH',
  physicalCardInDistribution: 'PHYSICAL_CARD_IN_DISTRIBUTION',
  status: { absent: 'ABSENT', ok: 'OK', fail: 'FAIL' },
} as const;

export const PaymentEmun = { AUTOMATIC_DEBIT: 'AUTOMATIC_DEBIT', MANUAL: 'MANUAL' } as const;
export const PaymentStatusEnum = { PAID: 'PAID', PENDING: 'PENDING', PARTIAL: 'PARTIAL' } as const;
