import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

import { Colors } from '@/theme/Colors';

import { statusBarStyle } from './statusBarStyle';

type Props = StatusBarProps & {
  /** What the screen draws there: phones let it shine through. */
  backgroundColor?: string | undefined;
};

/** The phone's status bar over a screen, while that screen is the one in front. */
export function FocusAwareStatusBar({ backgroundColor = Colors.dodgerBlue, ...settings }: Props) {
  const inFront = useIsFocused();
  return inFront ? <StatusBar animated barStyle={statusBarStyle(backgroundColor)} {...settings} /> : null;
}
