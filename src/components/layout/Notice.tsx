import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';

type Props = {
  drawing?: ReactNode;
  title: string | undefined;
  text?: string | undefined;
  /** What to do next, usually buttons. */
  children?: ReactNode;
  testID?: string;
};

/** The message of a sheet, a card or a dialog: drawing, title, text and buttons. */
export const Notice = ({ drawing, title, text, children, testID }: Props) => (
  <View style={styles.notice}>
    {drawing ? <View style={styles.drawing}>{drawing}</View> : null}
    <Heading align="center" accessibilityRole="header" text={title} />
    <BodyText align="center" text={text} testID={testID && `${testID}.subtitleText`} />
    {children ? <View style={styles.next}>{children}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignSelf: 'stretch', gap: 8, padding: 16, paddingBottom: 24 },
  drawing: { alignItems: 'center', marginBottom: 4 },
  next: { marginTop: 8 },
});
