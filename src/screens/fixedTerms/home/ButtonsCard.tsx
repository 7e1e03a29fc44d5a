import { StyleSheet, View } from 'react-native';

import { ListItem2, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Button = { name: string; didi: DrawingName; onPress: () => void; testID: string };

export const ButtonsCard = ({ buttons }: { buttons: readonly Button[] }) => (
  <View style={styles.card}>
    {buttons.map(({ name, didi, onPress, testID }) => (
      <ListItem2
        key={testID}
        title={name}
        left={
          <View style={styles.tile}>
            <Zivu name={didi} size={24} stroke={Colors.white} />
          </View>
        }
        onPress={onPress}
        testID={testID}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  tile: { padding: 6, borderRadius: 8, backgroundColor: Colors.dodgerBlue },
});
