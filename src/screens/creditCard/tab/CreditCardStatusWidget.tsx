import { StyleSheet, View } from 'react-native';

import { ActivationBanner } from '@/components/cards/ActivationBanner';
import { CardActivation } from '@/components/cards/CardActivation';
import { DidiInProgress } from '@/components/cards/DidiInProgress';
import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { isComing } from '@/services/creditCards/isComing';
import { useStore } from '@/store/useStore';

import { type CreditCardWidget, creditCardWidgets } from './creditCardWidgets';
import { BlackCardUpgradeWidget } from './widgets/BlackCardUpgradeWidget';
import { CreditCardDisabledWidget } from './widgets/CreditCardDisabledWidget';
import { CreditCardLoadErrorWidget } from './widgets/CreditCardLoadErrorWidget';
import { CreditCardRequestOfferWidget } from './widgets/CreditCardRequestOfferWidget';
import { CreditCardRequestSentWidget } from './widgets/CreditCardRequestSentWidget';
import { FirstCardWidget } from './widgets/FirstCardWidget';
import { GoldPlatinumNotice } from './widgets/GoldPlatinumNotice';

type Props = {
  creditCardStatus: EnumCreditCardStatus;
  /** Loads the cards again. */
  onRefreshClick: () => void;
  newRequestCreditCard: boolean;
};

/** The notices about the customer's credit card, or about one that they can request. */
export function CreditCardStatusWidget({ creditCardStatus, onRefreshClick, newRequestCreditCard }: Props) {
  const creditCards = useStore(({ app }) => app.creditCards) ?? [];
  return creditCardWidgets({ creditCardStatus, creditCards, newRequestCreditCard }).map((widget) => (
    <Widget key={widget} widget={widget} creditCards={creditCards} onRetry={onRefreshClick} />
  ));
}

type WidgetProps = {
  widget: CreditCardWidget;
  creditCards: readonly CreditCardModel[];
  onRetry: () => void;
};

function Widget({ widget, creditCards, onRetry }: WidgetProps) {
  const coming = creditCards.find(isComing);
  switch (widget) {
    case 'offer':
      return <CreditCardRequestOfferWidget creditCards={creditCards} />;
    case 'request sent':
      return <CreditCardRequestSentWidget />;
    case 'on its way':
    case 'activated':
      return coming ? <FirstCardWidget creditCard={coming} /> : null;
    case 'gold and platinum are no more':
      return <GoldPlatinumNotice />;
    case 'zafir offer':
      return <BlackCardUpgradeWidget creditCards={creditCards} />;
    case 'zafir is being made':
      return (
        <View style={styles.inset}>
          <DidiInProgress pHorizontal />
        </View>
      );
    case 'zafir to activate':
      return coming ? (
        <View style={styles.inset}>
          <CardActivation creditCard={coming} styleHome />
        </View>
      ) : null;
    case 'zafir activated':
      return (
        <View style={styles.margins}>
          <ActivationBanner isBlack />
        </View>
      );
    case 'disabled':
      return <CreditCardDisabledWidget />;
    case 'load error':
      return <CreditCardLoadErrorWidget retryFunction={onRetry} />;
  }
}

const styles = StyleSheet.create({
  margins: { marginHorizontal: 24 },
  /** These widgets have a margin of 20 themselves; 4 more line them up with the others. */
  inset: { marginHorizontal: 4 },
});
