import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  loading?: boolean;
  /** Style of the scrolled content. */
  style?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
};

/** A white page that scrolls, under the blue header. */
export const WhitePage = ({ loading, style, testID, children }: Props) => (
  <ContainerParent loading={loading} testID={testID}>
    <BorderRadiusCard customStyle={{ backgroundColor: Colors.white }}>
      <ScrollView contentContainerStyle={style}>{children}</ScrollView>
    </BorderRadiusCard>
  </ContainerParent>
);
