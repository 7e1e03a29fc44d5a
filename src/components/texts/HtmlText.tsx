import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { RichText } from './RichText';
import { readHtml } from './readHtml';
import type { TextViewProps } from './TextView';

type Props = Pick<TextViewProps, 'medium' | 'size' | 'color' | 'align'> & {
  html: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A text that the bank sends as HTML. Its links open outside the app. */
export const HtmlText = ({ html = '', style, ...look }: Props) => (
  <View style={[styles.paragraphs, style]}>
    {readHtml(html).map((runs) => (
      <RichText key={runs[0]?.at} {...look} runs={runs} />
    ))}
  </View>
);

const styles = StyleSheet.create({ paragraphs: { gap: 8 } });
