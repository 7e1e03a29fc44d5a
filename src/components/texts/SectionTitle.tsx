import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView } from './TextView';

type Props = { title: string; testID?: string | undefined };

/** The caption over a group of rows. */
export function SectionTitle({ title, testID }: Props) {
  return (
    <TextView
      accessibilityRole="header"
      text={title}
      size={FontSizes.fontMin}
      color={Colors.mineShaft}
      backgroundColor={Colors.transparent}
      style={styles.title}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ title: { margin: 16 } });
