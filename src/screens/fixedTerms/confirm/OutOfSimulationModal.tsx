import { BottomModal, MyButton, Notice } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { navigationRef } from '@/utils/navigationRef';

type Props = { visible: boolean; onClose: () => void };

/** Tells customers who come from a simulation that they are about to make a real deposit. */
export function OutOfSimulationModal({ visible, onClose }: Props) {
  async function goBack() {
    onClose();
    await modalsGone();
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
          onPressButton={() => void goBack()}
        />
      </Notice>
    </BottomModal>
  );
}
