import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, MyButton, NewCenterModal, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; onClose: () => void };

/** Explains why there are two prices for the same dollar. */
export const AccreditationTimeModal = ({ visible, onClose }: Props) => (
  <NewCenterModal visible={visible} onClose={onClose} testID="AccreditationTimeModal">
    <View style={styles.content}>
      <Heading align="center" text={getText('dolarMep.accreditationTimeModal.title')} />
      <BodyText text={getText('dolarMep.accreditationTimeModal.subtitle')} />
      <View>
        <Title text={getText('dolarMep.accreditationTimeModal.immediate')} />
        <BodyText text={getText('dolarMep.accreditationTimeModal.immediateText')} />
      </View>
      <View>
        <Title text={getText('dolarMep.accreditationTimeModal.twentyFour')} />
        <BodyText text={getText('dolarMep.accreditationTimeModal.twentyFourText')} />
      </View>
      <View style={styles.notice}>
        <BodyText text={getText('dolarMep.accreditationTimeModal.priceDisclaimer')} />
      </View>
      <View>
        <Title text={getText('dolarMep.accreditationTimeModal.parking')} />
        <BodyText text={getText('dolarMep.accreditationTimeModal.parkingText')} />
      </View>
      <MyButton label={getText('back')} onPressButton={onClose} />
    </View>
  </NewCenterModal>
);

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  notice: { padding: 12, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
});
