import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { type HelpHandle, HelpModal } from '@/components/modals/HelpModal';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { helpText } from './helpText';
import { Touchable } from './Touchable';

type Props = {
  /** Key of the help text. Dots lead into nested groups: "fci.minOperTime". */
  fieldName?: string | undefined;
  color?: string | undefined;
  size?: number | undefined;
  style?: StyleProp<ViewStyle>;
  /** Called instead of opening the help text. */
  onPress?: (() => void) | undefined;
  testID?: string | undefined;
};

/** The question mark of a header: opens the bank's help text about the page. */
export function RightHelp({
  fieldName = '',
  color = Colors.mineShaft,
  size = 30,
  style = { marginRight: 8 },
  onPress,
  testID,
}: Props) {
  const modal = useRef<HelpHandle>(null);
  const showHelp = () => void modal.current?.show(helpText(fieldName));
  return (
    <>
      <Touchable
        accessibilityLabel={getText('spoken.help')}
        hitSlop={(44 - size) / 2}
        onPress={onPress ?? showHelp}
        style={style}
        testID={testID}
      >
        <Zivu name="question" size={size} color={color} />
      </Touchable>
      <HelpModal ref={modal} />
    </>
  );
}
