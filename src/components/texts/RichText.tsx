import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { openUrl } from '@/platform/open';
import { Colors } from '@/theme/Colors';

import type { TextRun } from './TextRun';
import { TextView, type TextViewProps } from './TextView';

type Props = Omit<TextViewProps, 'text' | 'children' | 'onPress'> & { runs: readonly TextRun[] };

/** A paragraph with bold words, italics and links, which open outside the app. */
export function RichText({ runs, ...look }: Props) {
  const { size, color, align, medium } = look;
  const draw = ({ text, bold, italic, href }: TextRun) => {
    if (!bold && !italic && !href) return text;
    const press = href && { accessibilityRole: 'link' as const, onPress: () => void openUrl(href) };
    return (
      <TextView
        {...{ size, align, medium }}
        {...press}
        bold={bold}
        color={href ? Colors.dodgerBlue : color}
        style={[italic && styles.italic, href !== undefined && styles.link]}
      >
        {text}
      </TextView>
    );
  };
  return (
    <TextView {...look}>
      {runs.map((run) => (
        <Fragment key={run.at}>{draw(run)}</Fragment>
      ))}
    </TextView>
  );
}

const styles = StyleSheet.create({
  italic: { fontStyle: 'italic' },
  /** Within a text, not everybody can tell a link by its colour alone. */
  link: { textDecorationLine: 'underline' },
});
