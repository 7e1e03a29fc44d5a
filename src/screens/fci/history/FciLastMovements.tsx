import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Loader, TextView, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { useAnswer } from '@/utils/useAnswer';

import type { FciNavigation } from '../FciStackParams';
import { Box } from '../fund/Box';
import { FciMovementItem } from './FciMovementItem';
import { askOperations } from './fundLines';

/** The customer's last three orders, in any fund. Hidden if there are none. */
export function FciLastMovements() {
  const { navigate } = useNavigation<FciNavigation>();
  const { answer: operations = [], loading } = useAnswer({
    isOptional: true,
    ask: () => askOperations(1, 3),
  });

  function showAll() {
    Analytics.track(Events.FCI.VER_HISTORIAL_FCI);
    navigate('FciMovementsScreen');
  }
  if (loading && operations.length === 0) return <Loader visible backgroundColor={Colors.transparent} />;
  if (operations.length === 0) return null;
  return (
    <Box>
      <View style={styles.head}>
        <Title accessibilityRole="header" text={getText('fci.historialMovements')} style={styles.title} />
        <TextView
          medium
          size={FontSizes.fontMin}
          color={Colors.greenGoal2}
          text={`${getText('fci.showAll')} >`}
          onPress={showAll}
          style={styles.all}
          testID="FciLastMovements.all"
        />
      </View>
      <View style={styles.rows}>
        {operations.slice(0, 3).map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: orders may come without an `id`
          <FciMovementItem key={index} item={item} />
        ))}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 },
  title: { flexGrow: 1 },
  all: { paddingVertical: 8 },
  /** Cancels the margin of the card, as the rows have their own. */
  rows: { marginHorizontal: -16 },
});
