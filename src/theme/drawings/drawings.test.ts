import { illustrations } from './illustrations/illustrations';
import { findPictogram } from './pictograms';

// The names of drawings that screens and the bank's answers use.
const names = `
  dollarCoin solidarityDollar chartLineUp creditCard debitCard circleCBU plazoFijo doneCircle receipt receiptCard
  promotions share ethereum bitcoin litecoin usdcoin cryptocoin fixedTerm mep transferMoney insertMoney modoQr
  loadSUBEcard servicePayment rechargeMobileCredit moreActions extract eyeOpen eyeClose caretDown caretUp
  fileDocumentMultiple presentationQuestion reloadVideo notificationsBell trash clockArrow arrowDown1 archive
  airplaneTravel visaDebitLogo falshCamera lumoLogo search arrowBlueRight arrowBlueDisabled arrowBlueLeft shopping
  negativeGeneric positiveGeneric depositMoney investiment investmentsWhite payments cardErrorPay extractMoney
  incomingTransfer outgoingTransfer plusWithCircle visaSvg amexSvg amexDisabledSvg amexDisabledLargeSvg
  logoLumoBlancoSvg checkSvg giftBlack cardConfeti adiBanner servicePayments phoneCategory cardsCategory
  waterCategory gasCategory lightCategory internetCategory moreCategories cross star modoLogo lintern caretRight
  closeDidi userCircle errorTarjeta advertencia errorQr errorGenerico investorProfile siglo21 chatIntercom
  newContact help arrowDown arrowUp averageBalanceSelectMonth averageBalanceBoxExample paymentsService icAdd
  icRemove tarjeta clock pause more addContact csatMala csatMaso csatGenial csatMalaAzul csatMasoAzul
  csatGenialAzul doneCircleGreen dashLineVerticalCard edit loan shop debit cart qr copy verDatosSvg
  verDatosDisabledSvg limitesSvg limitesDisabledSvg pagoServiciosSvg pagoServiciosDisabledSvg
  creditCardBlackRequest creditCardGreenRequest summariesCrediCard yellowWarning bank security recipts personalData
  blog usefullPhones faq chatUs regretClock leaveApp warning reload logoEntradaUno up down info fciExplorador
  fciAventurero fciCauteloso fci fciDisabled lineUp bloquedCircle addPhone addMoney ingresar securePhone
  unsecurePhone greenCardDone debitCardDone blackCardDone userPlus userPlusGreen userUnderAge warningCircle
  clockCountdown scheduleTransfer soccerBall soccerBallGreen soccerTransaction moneyPlus rechargeMoney fileCross
  calendar buildings xCircle`;

const words = (text: string) => text.trim().split(/\s+/);

test('every registered name has its drawing', () => {
  const wanted = words(names);
  expect(wanted).toHaveLength(175);
  expect(wanted.filter((name) => !findPictogram('names', name)?.shapes.every(({ d }) => d))).toEqual([]);
});

test('a name alone tells the drawing, whoever is asked for it', () => {
  expect(findPictogram('pictures', 'fixedTerm')).toBe(findPictogram('names', 'fixedTerm'));
  expect(findPictogram('names', 'doc')).toBe(findPictogram('pictures', 'doc'));
  expect(findPictogram('pictures', 'down')).not.toBe(findPictogram('names', 'down'));
  expect(findPictogram('names', 'nobody')).toBeNull();
});

test('every illustration of the investor profiles and the crypto notes is there', () => {
  const profiles = ['cauteloso', 'explorador', 'aventurero'].flatMap((profile) =>
    ['Profile', 'Position', 'Card', 'CardImage'].map((part) => profile + part),
  );
  const notes = ['Bitcoin', 'CashvsCrypto', 'WhatOtherCryptos', 'WhatIsBlockChain'].flatMap((note) => [
    `learning${note}`,
    `learning${note}Content`,
  ]);
  const others = ['cautious', 'explorer', 'adventurous', 'check', 'investments', 'fciTutorial'];
  const drawn = [...profiles, ...notes, ...others].map(
    (name) => illustrations[name as keyof typeof illustrations]?.().source,
  );
  expect(drawn).toHaveLength(26);
  expect(drawn.filter((source) => !source || /NaN|undefined/.test(source))).toEqual([]);
  expect(new Set(drawn).size).toBe(24);
});
