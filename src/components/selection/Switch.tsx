import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Colors } from '@/theme/Colors';

import { SlidingBullet } from './SlidingBullet';

export type SwitchProps = {
  active: boolean;
  onToogle: () => void;
  /** What it turns on and off: the switch has no words of its own. */
  accessibilityLabel: string;
  /** Of the bullet; everything else follows it. */
  size?: number | undefined;
  activeBackgroundColor?: string | undefined;
  inactiveBackgroundColor?: string | undefined;
  activeBulletColor?: string | undefined;
  inactiveBulletColor?: string | undefined;
  testID?: string | undefined;
};

/** On or off. Its owner flips it. */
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
