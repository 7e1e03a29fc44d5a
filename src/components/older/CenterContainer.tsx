import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { styles?: StyleProp<ViewStyle>; children?: ReactNode };

/** Lays out its child with a given style, in the middle unless that says otherwise. */
export const CenterContainer = ({ styles, children }: Props) => (
  <View style={[{ alignItems: 'center', justifyContent: 'center' }, styles]}>{children}</View>
);
