import { useNavigation } from '@react-navigation/native';

import { type AnalyticsEvent, Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useInvestments } from '@/navigation/investments/useInvestments';
import { useOpenLoans } from '@/navigation/loans/useOpenLoans';
import { showWalletOff } from '@/navigation/showWalletOff';
import { Analytics } from '@/services/Analytics';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useStore } from '@/store/useStore';
import { whileSpinning } from '@/store/whileSpinning';
import { offersTopUps } from '@/utils/offersTopUps';

import { useInTime } from '../home/useInTime';
import type { ActionItem } from './ActionItem';

type MainAction = ActionItem & { event: AnalyticsEvent };

const { HOME_MAIN_BUTTONS, MODO } = Events;

/** Returns the round buttons of the peso page; `undefined` for one that still depends on the bank's answer. */
export function useMainActions(
  account: SavingAccount,
  { onMore, onPhoneNotValidated }: { onMore: () => void; onPhoneNotValidated: () => void },
): (ActionItem | undefined)[] {
  const { navigate, isFocused } = useNavigation();
  const { openLoans } = useOpenLoans(account);
  const { openInvestments, openDolarMep } = useInvestments();
  const showLoanSection = useInTime({ answer: useStore(({ app }) => app.showLoanSection) });
  const validatedPhone = useStore(({ app }) => app.validatedPhone);
  const obModoSuccess = useStore(({ app }) => app.obModoSuccess);

  async function scanQr() {
    const isClosed = await whileSpinning(whyClosed(FlowTypes.MODO_QR));
    if (!isFocused()) return; // a late answer must not take customers away from another screen
    if (isClosed) showWalletOff();
    else if (!validatedPhone) onPhoneNotValidated();
    else if (obModoSuccess) navigate('ModoStack', { screen: 'OBModoScreen', params: { obModoSuccess } });
    else navigate('ModoStack', { screen: 'TyCModoScreen' });
  }

  const loans: MainAction = {
    event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_PRESTAMOS,
    didi: 'loan',
    name: getText('moreInformation.legals.loans'),
    onPressItem: () => void openLoans(),
  };
  const dolarMep: MainAction = {
    event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_DOLAR_MEP,
    didi: 'mep',
    name: getText('accountScreen.buttons.dolarMep'),
    testID: 'HomeMainButtons.buttonDolarMep',
    onPressItem: openDolarMep,
  };
  const topUp: MainAction = {
    event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_RECARGA_CELULAR,
    didi: 'rechargeMobileCredit',
    name: getText('chargePhone.chargesLabel'),
    testID: 'HomeMainButtons.buttonRechargeMobileCredit',
    onPressItem: () => navigate('ChargePhoneStack', { screen: 'ChargePhoneMainScreen' }),
  };
  const extraction: MainAction = {
    event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_EXTRAER_DINERO,
    didi: 'extract',
    name: getText('newActions.cashExtraction'),
    testID: 'HomeMainButtons.buttonExtraction',
    onPressItem: () => navigate('GenericStack', { screen: 'WOCTabStack' }),
  };

  const actions: (MainAction | undefined)[] = [
    {
      event: MODO.CLICK_BOTONERA_PAGO_QR,
      didi: 'modoQr',
      didiHighlight: true,
      greenLabel: getText('new'),
      name: getText('modo.scanQr'),
      testID: 'HomeMainButtons.buttonModo',
      onPressItem: () => void scanQr(),
    },
    {
      event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_INGRESAR,
      didi: 'insertMoney',
      name: getText('actions.addMoney'),
      testID: 'HomeMainButtons.buttonInsertOrExtractMoney',
      onPressItem: () => navigate('GenericStack', { screen: 'ExtractionStack' }),
    },
    {
      event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_CARGA_SUBE,
      didi: 'loadSUBEcard',
      name: getText('sube.title'),
      testID: 'HomeMainButtons.buttonLoadSubeCard',
      onPressItem: () => navigate('SubeStack', { screen: 'SubeScreen' }),
    },
    {
      event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_PAGO_DE_SERVICIOS,
      didi: 'servicePayment',
      name: getText('accountScreen.buttons.payments'),
      testID: 'HomeMainButtons.buttonPayments',
      onPressItem: () => navigate('PaymentsPMCStack', { screen: 'PaymentsHomeScreen' }),
    },
    {
      event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_INVERSIONES,
      didi: 'investmentsWhite',
      name: getText('dolarMep.investments'),
      onPressItem: openInvestments,
    },
    showLoanSection === undefined ? undefined : showLoanSection === false ? dolarMep : loans,
    offersTopUps ? topUp : extraction,
    {
      event: HOME_MAIN_BUTTONS.CLICK_BOTONERA_MAS_ACCIONES,
      didi: 'moreActions',
      name: getText('actions.more'),
      testID: 'HomeMainButtons.buttonMoreActions',
      onPressItem: onMore,
    },
  ];

  return actions.map(
    (action) =>
      action && {
        ...action,
        onPressItem() {
          Analytics.track(action.event);
          action.onPressItem();
        },
      },
  );
}
