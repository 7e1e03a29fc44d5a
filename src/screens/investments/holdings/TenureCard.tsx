import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton, SecondLine, TextView, Title, Touchable } from '@/components';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { MepTenure } from '@/services/DollarMepService.types';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

import { AccreditModal } from './AccreditModal';
import { AvailableByTermModal } from './AvailableByTermModal';
import { describeTenure } from './describeTenure';
import { TenureSteps } from './TenureSteps';
import type { Accreditation } from './useAccreditation';

type Props = {
  tenure: MepTenure;
  userCanAccredit: boolean;
  flow48Enabled: boolean;
  automaticAccreditation: boolean;
  showFlowDisabledModal: () => void;
  accredit: (order: Accreditation) => void;
};

/** A purchase on its way to the account. Ready dollars can be credited; pending ones show what they will bring. */
export function TenureCard({
  tenure,
  userCanAccredit,
  flow48Enabled,
  automaticAccreditation,
  showFlowDisabledModal,
  accredit,
}: Props) {
  const { checkFlowStatusAndExecute } = use(FlowStatusContext);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const { status } = tenure;
  const isReady = status === 'SELL_AVAILABLE';
  const isWaiting = status === 'PARKING' || status === 'PENDING';
  // For ready dollars, customers without the right to credit them always see the texts for manual accreditation.
  const words = describeTenure(tenure, automaticAccreditation && (!isReady || userCanAccredit));

  const open = () =>
    void checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_ACCREDIT, () => setOpen(!automaticAccreditation));
  function chooseTerm() {
    Analytics.track(Events.MEP.CLICK_ACREDITAR_MEP);
    open();
  }

  const content = (
    <>
      <View style={[styles.row, styles.head]}>
        <View style={styles.words}>
          <TextView
            medium
            size={FontSizes.fontMin}
            color={Colors.mineShaft}
            text={getText('dolarMep.youBoughtMep')}
          />
          <TextView medium size={FontSizes.eight} color={Colors.mineShaft} text={words.description} />
        </View>
        <View style={styles.progress}>
          <View style={styles.state}>
            <TextView
              medium
              align="center"
              size={FontSizes.ten}
              color={Colors.brandBlue}
              text={words.state}
            />
          </View>
          <TenureSteps step={words.step} />
        </View>
      </View>
      <Amount
        title={words.amountDescription}
        amount={tenure.creditAmount}
        onAccredit={isReady && userCanAccredit && !automaticAccreditation ? chooseTerm : undefined}
      />
    </>
  );
  return (
    <>
      {isWaiting ? (
        <Touchable
          onPress={open}
          style={[GlobalStyles.card, styles.card]}
          testID={status === 'PARKING' ? 'ParkingCard' : 'InProcessCard'}
        >
          {content}
        </Touchable>
      ) : (
        <View
          style={[GlobalStyles.card, styles.card]}
          testID={isReady ? 'SellAvailableCard.body' : 'LiquidationCard'}
        >
          {content}
        </View>
      )}
      {isReady ? (
        <AccreditModal
          visible={isOpen}
          onClose={close}
          tenure={tenure}
          flow48Enabled={flow48Enabled}
          showFlowDisabledModal={showFlowDisabledModal}
          onConfirm={accredit}
        />
      ) : (
        <AvailableByTermModal
          visible={isOpen}
          onClose={close}
          tenure={tenure}
          testID={status === 'PARKING' ? 'AvailableModal' : 'InProcessModal'}
        />
      )}
    </>
  );
}

type AmountProps = { title: string; amount: number; onAccredit: (() => void) | undefined };

function Amount({ title, amount, onAccredit }: AmountProps) {
  const dollars = Formatter.currency(amount, 'USD ');
  if (!onAccredit)
    return (
      <View accessible style={styles.row}>
        <SecondLine style={styles.words} text={title} />
        <Title text={dollars} />
      </View>
    );
  return (
    <View style={styles.row}>
      <View accessible style={styles.words}>
        <SecondLine text={title} />
        <Title text={dollars} />
      </View>
      <MyButton
        fullWidth={false}
        label={getText('dolarMep.accreditModal.bottom')}
        onPressButton={onAccredit}
        styles={styles.button}
        testID="SellAvailableCard"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  head: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  words: { flex: 1 },
  progress: { gap: 6 },
  state: {
    minWidth: 85,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: Colors.labelBlue,
  },
  button: { minWidth: 0, marginTop: 0 },
});
