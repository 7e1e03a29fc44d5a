import { Touchable } from '@/components/buttons/Touchable';

import { TickBox, type TickBoxProps } from './TickBox';

type Props = TickBoxProps & {
  onClick: () => void;
  /** What one agrees to or chooses with it: the box has no words of its own. */
  accessibilityLabel: string;
  testID?: string | undefined;
};

/** A box to tick. Its owner flips it. */
export const CheckBox = ({ onClick, accessibilityLabel, testID = 'checkBox', ...box }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-checked={box.isChecked}
    hitSlop={(44 - (box.size ?? 16)) / 2}
    onPress={onClick}
    testID={testID}
  >
    <TickBox {...box} />
  </Touchable>
);
