import { StyleSheet, View } from 'react-native';

import { BodyText, FciMessageModal, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';

import { Box } from '../fund/Box';
import type { FundOrder } from '../gates/checkOrder';
import { InfoButton } from '../InfoButton';
import { orderKinds } from './orderKinds';

type Props = { order: FundOrder; isOpen: boolean; screen: ConfirmScreenHandle };

/** When the order takes effect, what its price depends on, and an error message if it fails. */
export function ConfirmationFoot({ order, isOpen, screen }: Props) {
  const { failed, legal } = orderKinds[order];
  const isLate = order === 'rescue' && !isOpen;
  return (
    <View style={styles.foot}>
      <Box style={styles.notice}>
        <InfoButton
          about={getText('fci.modalMsg.cuotaparteModal.title')}
          size={30}
          onPress={() => screen.setState({ showCuotaparteModal: true })}
        />
        <BodyText
          style={styles.words}
          text={getText(isLate ? 'fci.warningConfirmTransaction247' : 'fci.warningConfirmTransaction')}
        />
      </Box>
      <SecondLine>
        <SecondLine bold text={getText('fci.seuo')} />
        <SecondLine text={` ${getText(legal)}`} />
      </SecondLine>
      <FciMessageModal
        visible={screen.state.showCuotaparteModal}
        title={getText('fci.modalMsg.cuotaparteModal.title')}
        subtitle={getText('fci.modalMsg.cuotaparteModal.subtitle')}
        firstButtonText={getText('back')}
        firstButtonAction={() => screen.setState({ showCuotaparteModal: false })}
      />
      <FciMessageModal
        visible={screen.state[failed]}
        title={getText('fci.modalMsg.operationError.title')}
        subtitle={getText('fci.modalMsg.operationError.subtitle')}
        firstButtonText={getText('ok')}
        firstButtonAction={() => screen.setState({ [failed]: false })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 16 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
