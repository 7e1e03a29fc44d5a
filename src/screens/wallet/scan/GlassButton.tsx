import { StyleSheet } from 'react-native';

import { BodyText, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';

type Props = { label: string; didi?: DrawingName; onPress: () => void };

/** A button that lets the camera's picture shine through. */
export const GlassButton = ({ label, didi, onPress }: Props) => (
  <Touchable hitSlop={4} onPress={onPress} style={styles.glass}>
    {didi ? <Zivu name={didi} size={16} color={Colors.white} /> : null}
    <BodyText medium color={Colors.white} maxFontSizeMultiplier={1.3} text={label} />
  </Touchable>
);

const styles = StyleSheet.create({
  glass: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 32,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
});
