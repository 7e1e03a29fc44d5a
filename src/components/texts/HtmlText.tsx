import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';

import { readHtml, type TextRun } from './readHtml';
import { TextView, type TextViewProps } from './TextView';

type Props = Pick<TextViewProps, 'medium' | 'size' | 'color' | 'align'> & {
  html: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A text that the bank sends as HTML. Its links open outside the app. */
export function HtmlText({ html = '', style, ...look }: Props) {
  const draw = ({ text, bold, italic, href }: TextRun) => {
    if (!bold && !italic && !href) return text;
    const press = href && { accessibilityRole: 'link' as const, onPress: () => void openUrl(href) };
    return (
      <TextView
        {...look}
        {...press}
        bold={bold}
        color={href ? Colors.dodgerBlue : look.color}
        style={italic && styles.italic}
      >
        {text}
      </TextView>
    );
  };

  return (
    <View style={[styles.paragraphs, style]}>
      {readHtml(html).map((runs) => (
        <TextView key={runs[0]?.at} {...look}>
          {runs.map((run) => (
            <Fragment key={run.at}>{draw(run)}</Fragment>
          ))}
        </TextView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ paragraphs: { gap: 8 }, italic: { fontStyle: 'italic' } });
