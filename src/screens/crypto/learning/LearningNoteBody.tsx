import { StyleSheet, View } from 'react-native';

import { RichText } from '@/components/texts/RichText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { readMarkdown } from './readMarkdown';

const looks = {
  large: { semiBold: true, size: 25 },
  small: { semiBold: true, size: FontSizes.fontBigMedium },
  text: { size: FontSizes.fontSubTitle },
};

/** The text of a note. */
export const LearningNoteBody = ({ content }: { content: string }) => (
  <View style={styles.text}>
    {readMarkdown(content).map(({ at, heading, runs }) => (
      <RichText
        key={at}
        {...looks[heading ?? 'text']}
        accessibilityRole={heading && 'header'}
        color={Colors.mineShaft}
        runs={runs}
        style={heading && styles[heading]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  text: { gap: 12 },
  large: { marginTop: 12 },
  small: { marginTop: 12, textDecorationLine: 'underline' },
});
