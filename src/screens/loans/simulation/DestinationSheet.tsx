import { StyleSheet, View } from 'react-native';

import { AppPicture, BottomModal, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanDestination } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = {
  visible: boolean;
  onClose: () => void;
  destinations: readonly LoanDestination[];
  onChoose: (destination: LoanDestination) => void;
};

/** Asks what the money is for. */
export const DestinationSheet = ({ destinations, onChoose, ...sheet }: Props) => (
  <BottomModal
    showGreyHeader
    title={getText('loans.destinationQuestion')}
    testID="LoanCreateScreen.destinations"
    {...sheet}
  >
    <View style={styles.list}>
      {destinations.map((destination) => (
        <ListItem2
          key={destination.code}
          title={destination.description}
          left={
            <View style={styles.tile}>
              <AppPicture
                name={destination.imageLink as PictureName}
                size={24}
                tintColor={Colors.mineShaft}
              />
            </View>
          }
          onPress={() => onChoose(destination)}
        />
      ))}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  tile: { padding: 8, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
});
