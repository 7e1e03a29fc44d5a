import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Colors } from '@/theme/Colors';

import { SlidingBullet } from './SlidingBullet';

export type SwitchProps = {
  active: boolean;
  onToogle: () => void;
  /** What the switch turns on and off, since it has no text. */
  accessibilityLabel: string;
  /** Size of the bullet. All other sizes depend on it. */
  size?: number | undefined;
  activeBackgroundColor?: string | undefined;
  inactiveBackgroundColor?: string | undefined;
  activeBulletColor?: string | undefined;
  inactiveBulletColor?: string | undefined;
  testID?: string | undefined;
};

/** A switch. Its parent changes its state. */
export function Switch({
  active,
  onToogle,
  accessibilityLabel,
  size = 14,
  activeBackgroundColor = Colors.newGreen,
  inactiveBackgroundColor = Colors.grayDisabled,
  activeBulletColor = Colors.white,
  inactiveBulletColor = Colors.white,
  testID,
}: SwitchProps) {
  const background = active ? activeBackgroundColor : inactiveBackgroundColor;
  const height = 1.375 * size;
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={active}
      hitSlop={{ top: (44 - height) / 2, bottom: (44 - height) / 2, left: 4, right: 4 }}
      onPress={onToogle}
      testID={testID}
      style={{
        width: 2.75 * size,
        height,
        padding: 0.1875 * size,
        borderRadius: height / 2,
        backgroundColor: background,
      }}
    >
      <SlidingBullet
        offset={active ? 1.375 * size : 0}
        style={[
          styles.bullet,
          {
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: active ? activeBulletColor : inactiveBulletColor,
          },
        ]}
      >
        <Zivu name={active ? 'check' : 'minus'} size={size - 4} color={background} />
      </SlidingBullet>
    </Touchable>
  );
}

const styles = StyleSheet.create({ bullet: { alignItems: 'center', justifyContent: 'center' } });
