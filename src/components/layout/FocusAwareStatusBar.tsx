import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

import { Colors } from '@/theme/Colors';

import { statusBarStyle } from './statusBarStyle';

type Props = StatusBarProps & {
  /** The screen's colour at its top, which is visible behind the status bar. */
  backgroundColor?: string | undefined;
};

/** Styles the phone's status bar while the screen is the one in front. */
export function FocusAwareStatusBar({ backgroundColor = Colors.dodgerBlue, ...settings }: Props) {
  const inFront = useIsFocused();
  return inFront ? <StatusBar animated barStyle={statusBarStyle(backgroundColor)} {...settings} /> : null;
}
