import { Touchable } from '@/components/buttons/Touchable';

import { TickBox, type TickBoxProps } from './TickBox';

type Props = TickBoxProps & {
  onClick: () => void;
  /** What the customer agrees to or chooses, since the box has no text. */
  accessibilityLabel: string;
  testID?: string | undefined;
};

/** A check box. Its parent changes its state. Beside a text without a link, use a `CheckRow`. */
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
