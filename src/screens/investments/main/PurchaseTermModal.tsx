import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BottomModal } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import Formatter from '@/utils/Formatter';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { TermCard } from '../TermCard';
import { TermHelpCard } from '../TermHelpCard';

type Props = {
  visible: boolean;
  onClose: () => void;
  purchasePrice: number;
  purchase48Price: number;
  flow48Enabled: boolean;
  /** Replaces this sheet with the notice that the option is closed. */
  showFlowDisabledModal: () => void;
};

/** What a card shows at a price. Without one it can't be pressed. */
const offer = (price: number, onPress: () => void) =>
  price ? { amount: Formatter.currencyWithSpace(price, '$'), onPress } : { amount: '-', greyed: true };

/** Asks when a purchase should be settled, with the price of each term. */
export function PurchaseTermModal({
  visible,
  onClose,
  purchasePrice,
  purchase48Price,
  flow48Enabled,
  showFlowDisabledModal,
}: Props) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();

  function buyAtOnce() {
    Analytics.track(Events.MEP.INTENCION_COMPRAR_MEP);
    onClose();
    navigation.navigate('DolarMepBuyScreen', { purchasePrice, purchase48Price, immediate: true });
  }
  function buyInADay() {
    if (!flow48Enabled) return showFlowDisabledModal();
    Analytics.track(Events.MEP.INTENCION_COMPRAR_MEP_48);
    onClose();
    navigation.navigate('DolarMepBuyScreen', { purchasePrice: purchase48Price, purchase48Price });
  }
  function leaveForHelp() {
    Analytics.track(Events.MEP.CLICK_INFO_ACREDITACION);
    onClose();
  }

  return (
    <BottomModal
      showGreyHeader
      visible={visible}
      onClose={onClose}
      title={getText('dolarMep.purchaseTerm')}
      testID="PurchaseTermModal"
    >
      <View style={styles.cards}>
        <TermCard
          title={getText('dolarMep.accreditationTimeModal.immediate')}
          lines={[getText('dolarMep.oneDay'), getText('dolarMep.oneDayExplanation')]}
          {...offer(purchasePrice, buyAtOnce)}
          testID="PurchaseTermModal.immediate"
        />
        <TermCard
          isNew
          title={getText('dolarMep.twentyFourHours')}
          lines={[getText('dolarMep.twentyFourHours'), getText('dolarMep.twentyFourExplanation')]}
          greyed={!flow48Enabled}
          {...offer(purchase48Price, buyInADay)}
          testID="PurchaseTermModal.twentyFour"
        />
        <TermHelpCard didi="help-circle-outline" onLeave={leaveForHelp} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8, padding: 16, paddingTop: 8 } });
