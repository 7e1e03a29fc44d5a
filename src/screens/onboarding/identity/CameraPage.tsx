import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, ContainerParent, PageTitle } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  subtitle: ReactNode;
  /** The preview. */
  children: ReactNode;
  footer: ReactNode;
  loading?: boolean;
  testID: string;
};

/** The layout of a camera screen: texts, preview, buttons. Each part reserves its space, so the preview never moves. */
export const CameraPage = ({ title, subtitle, children, footer, loading, testID }: Props) => (
  <ContainerParent loading={loading} testID={testID}>
    <ScrollView>
      <View style={styles.words}>
        <PageTitle accessibilityLiveRegion="polite" text={title} />
        <BodyText align="center" color={Colors.newGray}>
          {subtitle}
        </BodyText>
      </View>
      {children}
    </ScrollView>
    <View style={styles.footer}>{footer}</View>
  </ContainerParent>
);

const styles = StyleSheet.create({
  words: { minHeight: 152, justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  footer: { minHeight: 120, justifyContent: 'flex-end', gap: 8, padding: 16, paddingTop: 0 },
});
