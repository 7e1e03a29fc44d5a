import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal } from '@/components';
import { getText } from '@/i18n/getText';
import type { MepTenure } from '@/services/DollarMepService.types';
import Formatter from '@/utils/Formatter';

import { TermCard } from '../TermCard';
import { TermHelpCard } from '../TermHelpCard';

type Props = { visible: boolean; onClose: () => void; tenure: MepTenure; testID: string };

/** The amounts that a pending purchase will bring, by settlement term. */
export const AvailableByTermModal = ({ visible, onClose, tenure, testID }: Props) => (
  <BottomModal
    showGreyHeader
    visible={visible}
    onClose={onClose}
    title={getText('dolarMep.availableTitle')}
    testID={testID}
  >
    <View style={styles.content}>
      <BodyText text={getText('dolarMep.availableSubtitle')} />
      <TermCard
        title={getText('dolarMep.accreditationTimeModal.immediate')}
        lines={[getText('dolarMep.availableImmediatly')]}
        amount={Formatter.currency(tenure.creditAmount, 'USD ')}
      />
      <TermCard
        title={getText('dolarMep.twentyFourTitle')}
        lines={[getText('dolarMep.availableTwentyFour')]}
        amount={Formatter.currency(tenure.creditAmount24, 'USD ')}
      />
      <TermHelpCard didi="information-outline" onLeave={onClose} />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({ content: { gap: 8, padding: 16, paddingTop: 0 } });
