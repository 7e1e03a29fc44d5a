import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Touchable } from '@/components';
import { RadioButton } from '@/components/selection/RadioButton';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import type { ObjectiveOption } from './ObjectiveOption';

type Props = { option: ObjectiveOption; isChosen: boolean; onPress: () => void };

export const ObjectiveRow = ({ option: { title, subtitle }, isChosen, onPress }: Props) => (
  <View style={styles.row}>
    <RadioButton value={title} label={title} showLabel={false} selected={isChosen} onPress={onPress} />
    <Touchable
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      aria-hidden
      focusable={false}
      onPress={onPress}
      style={[styles.box, isChosen && styles.chosen]}
    >
      <Title text={title} />
      <SecondLine text={subtitle} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  box: {
    ...frame,
    flex: 1,
    gap: 4,
    minHeight: 72,
    padding: 16,
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.dodgerBlue },
});
