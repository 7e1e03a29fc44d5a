import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { styles?: StyleProp<ViewStyle>; children?: ReactNode };

/** Centres its children, unless `styles` says otherwise. */
export const CenterContainer = ({ styles, children }: Props) => (
  <View style={[{ alignItems: 'center', justifyContent: 'center' }, styles]}>{children}</View>
);
