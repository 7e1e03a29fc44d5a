import { BottomModal, MyButton, Notice } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { navigationRef } from '@/utils/navigationRef';

type Props = { visible: boolean; onClose: () => void };

/** Opens over the confirmation after a simulation, to say that the customer is about to make a real deposit. */
export function OutOfSimulationModal({ visible, onClose }: Props) {
  function goBack() {
    onClose();
    navigationRef.goBack();
  }
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="OutOfSimulationModal">
      <Notice title={getText('fixedTerms.outOfSimulation')} text={getText('fixedTerms.continueAndConfirm')}>
        <MyButton label={getText('continue')} onPressButton={onClose} />
        <MyButton
          label={getText('goBack')}
          backgroundColor={Colors.transparent}
          fontColor={Colors.greenGoal2}
          onPressButton={goBack}
        />
      </Notice>
    </BottomModal>
  );
}
