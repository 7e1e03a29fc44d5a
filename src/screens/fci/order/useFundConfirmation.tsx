import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { FundStatusEnum } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import { showInvestmentDone } from '@/navigation/investments/showInvestmentDone';
import { show } from '@/platform/toast';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';

import type { FciNavigation } from '../FciStackParams';
import type { FundOrder } from '../gates/checkOrder';
import { useFund } from '../useFund';
import { acceptTerms } from './acceptTerms';
import { ConfirmationFoot } from './ConfirmationFoot';
import { ConfirmationHead } from './ConfirmationHead';
import { FundTerms } from './FundTerms';
import { fundSender } from './fundSender';
import { orderKinds } from './orderKinds';

/** The distance that keeps the message above the confirm button. */
const TOAST_HEIGHT = 180;

function showDone(order: FundOrder, amount: number, symbol: string) {
  const { done, surveyed } = orderKinds[order];
  showInvestmentDone({
    earnsKick: true,
    title: getText(`${done}.title`),
    subtitle: getText(`${done}.subtitle`),
    footerTitle: getText(`${done}.footerTitle`),
    amount,
    amountSign: symbol,
    event: surveyed,
    other: { name: 'FciStack', params: { screen: 'FciMainScreen' } },
  });
}

/** Returns the function that opens the confirmation for an amount. From there the order is sent. */
export function useFundConfirmation(order: FundOrder, species: string) {
  const navigation = useNavigation<FciNavigation>();
  const { fund, symbol } = useFund(species);
  const { accountNumber, operationType, subOperation } = useStore(({ app }) => app.tenures?.account) ?? {};

  return function confirm(amount: number): void {
    Keyboard.dismiss();
    const { ordered, failed } = orderKinds[order];
    const { sharePrice = 0 } = fund?.fundDetail ?? {};
    const shares = sharePrice > 0 ? amount / sharePrice : 0;
    const send = fundSender(order);

    const operation = bankOperation({
      isReady() {
        if (shares > 0) return true;
        show(getText('fci.cuotaparteMustBeMoreThanZero'), false, TOAST_HEIGHT);
        return false;
      },
      isWanted: send.isWanted,
      send(tokenValidate) {
        Analytics.track({ ...ordered, param: { amount } });
        return send({
          account: { operation: 0, accountNumber, operationType, subOperation },
          amount,
          sharePrice,
          tokenValidate,
          cuil: SessionStore.user.taxInfo.id,
          shareCount: shares,
          fciSpecie: species,
          ...(order === 'rescue' ? { inMoney: true } : { currency: fund?.currency ?? 'ARS' }),
        });
      },
      onRefused: (_, screen) => screen.setState({ [failed]: true }),
      onAccepted: () => showDone(order, amount, symbol),
    });

    navigation.navigate('ConfirmScreen', {
      hasConfirmCheckbox: true,
      textConfirmCheckbox: <FundTerms species={species} />,
      dataScreen: {
        ...operation,
        checkboxText: getText('fci.spoken.terms'),
        header: <ConfirmationHead {...{ order, fund, amount, shares, symbol }} />,
        renderFooter: (screen) => (
          <ConfirmationFoot order={order} isOpen={fund?.fundStatus === FundStatusEnum.OPEN} screen={screen} />
        ),
        async onPressAsyncBtn(...confirmed) {
          await operation.onPressAsyncBtn?.(...confirmed);
          void acceptTerms(species);
        },
      },
    });
  };
}
