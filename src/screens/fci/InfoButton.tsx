import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  /** What the button explains, for screen readers. */
  about: string;
  onPress: () => void;
  size?: number;
};

/** A small "i" next to something that needs an explanation. */
export const InfoButton = ({ about, onPress, size = 20 }: Props) => (
  <Touchable
    accessibilityLabel={getText('fci.spoken.info', { about })}
    hitSlop={(44 - size) / 2}
    onPress={onPress}
  >
    <Zivu name="info" size={size} stroke={Colors.mineShaft} />
  </Touchable>
);
