import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BodyText, BottomModal, MyButton, TickBox } from '@/components';
import type { MepTermType } from '@/constants/EnumInvestments';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { MepTenure } from '@/services/DollarMepService.types';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

import { TermCard } from '../TermCard';
import type { Accreditation } from './useAccreditation';

type Props = {
  visible: boolean;
  onClose: () => void;
  tenure: MepTenure;
  flow48Enabled: boolean;
  showFlowDisabledModal: () => void;
  onConfirm: (order: Accreditation) => void;
};

const NARROW = 375;

/** Asks whether ready dollars should be settled at once or in a day. Keeps the choice when it is opened again. */
export function AccreditModal({
  visible,
  onClose,
  tenure,
  flow48Enabled,
  showFlowDisabledModal,
  onConfirm,
}: Props) {
  const [term, setTerm] = useState<MepTermType>('SPOT');
  const isNarrow = useWindowDimensions().width <= NARROW;

  function chooseSpot() {
    Analytics.track(Events.MEP.INTENCIÓN_ACREDITAR_MEP);
    setTerm('SPOT');
  }
  function chooseADay() {
    if (!flow48Enabled) {
      onClose();
      return showFlowDisabledModal();
    }
    Analytics.track(Events.MEP.INTENCIÓN_ACREDITAR_MEP_48);
    setTerm('TWENTY_FOUR_HOURS');
  }
  function confirm() {
    onClose();
    onConfirm({ tenure, term });
  }
  const estimate = { amountTitle: getText('dolarMep.estimatedToReceive') };

  return (
    <BottomModal
      showGreyHeader
      visible={visible}
      onClose={onClose}
      title={getText('dolarMep.accreditModal.title')}
      testID="AccreditModal"
    >
      <View style={styles.content}>
        <TermCard
          {...estimate}
          mark={<TickBox circle size={20} isChecked={term === 'SPOT'} />}
          checked={term === 'SPOT'}
          title={getText('dolarMep.immediatly')}
          lines={[getText(isNarrow ? 'dolarMep.immediatlyInfoTwoLines' : 'dolarMep.immediatlyInfo')]}
          amount={Formatter.currency(tenure.creditAmount, 'USD ')}
          onPress={chooseSpot}
          testID="AccreditModal.spot"
        />
        <TermCard
          {...estimate}
          isNew
          mark={<TickBox circle size={20} isChecked={term !== 'SPOT'} />}
          checked={term !== 'SPOT'}
          title={getText('dolarMep.inTwoDays')}
          lines={[getText(isNarrow ? 'dolarMep.inTwoDaysInfoTwoLines' : 'dolarMep.inTwoDaysInfo')]}
          amount={Formatter.currency(tenure.creditAmount24, 'USD ')}
          greyed={!flow48Enabled}
          onPress={chooseADay}
          testID="AccreditModal.twentyFour"
        />
        <View style={styles.notice}>
          <BodyText align="center" text={getText('dolarMep.lastStep')} />
        </View>
        <MyButton label={getText('confirm')} onPressButton={confirm} testID="AccreditModal.buttonConfirm" />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingTop: 8 },
  notice: { ...frame, padding: 12 },
});
