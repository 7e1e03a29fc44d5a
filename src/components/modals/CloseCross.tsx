import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { onPress: () => void; color?: string; testID?: string | undefined };

export function CloseCross({ onPress, color = Colors.mineShaft, testID }: Props) {
  return (
    <Touchable accessibilityLabel={getText('close')} hitSlop={10} onPress={onPress} testID={testID}>
      <Zivu name="close" size={24} color={color} />
    </Touchable>
  );
}
