import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/components/progress/Loader';
import { Colors } from '@/theme/Colors';

import { covered } from './covered';
import { FilledContext } from './FilledContext';
import { ScreenRoom } from './ScreenRoom';

type Props = ViewProps & {
  children?: ReactNode;
  /** Whether to cover the content with a loader, so that nothing under it can be pressed. */
  loading?: boolean | undefined;
  backgroundColor?: string | undefined;
  styles?: StyleProp<ViewStyle>;
  /** For a screen without a header: keeps its content out from under the phone's status bar. */
  withPaddingTop?: boolean | undefined;
  withPaddingBottom?: boolean | undefined;
};

/** Hides content that never had data: its wrong zeros and layout shifts would show through the loader. */
const empty = { opacity: 0 };

/** The root of a screen. `style` replaces its default style, `styles` adds to it. */
export function ContainerParent({
  children,
  loading = false,
  backgroundColor = Colors.white,
  styles,
  withPaddingTop = false,
  withPaddingBottom = true,
  testID,
  ...rest
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [isFilled, setFilled] = useState(!loading);
  if (!loading && !isFilled) setFilled(true);
  const look: StyleProp<ViewStyle> = [{ flex: 1, backgroundColor }, styles];
  const safe = { paddingTop: withPaddingTop ? top : 0, paddingBottom: withPaddingBottom ? bottom : 0 };
  return (
    <View style={[look, safe]} testID={testID} {...rest}>
      <ScreenRoom ground={backgroundColor} isBelowStatusBar={withPaddingTop}>
        <View
          // Otherwise Android takes everything out of the window for a moment when the loader comes or goes. That
          // closes the keyboard and open sheets, and restarts cameras.
          collapsable={false}
          style={[look, !isFilled && empty]}
          {...(loading && covered)}
          {...rest}
        >
          <FilledContext value={isFilled}>{children}</FilledContext>
        </View>
        {loading ? <Loader visible announced borderRadius={0} testID="ContainerParent.loader" /> : null}
      </ScreenRoom>
    </View>
  );
}
