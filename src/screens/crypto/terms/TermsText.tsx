import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { FontSizes } from '@/theme/FontSizes';

import type { TermsPart } from './TermsPart';

type Props = { title: string; parts: readonly TermsPart[] };

const letters = { color: '#9A9A9A', size: FontSizes.fontMin } as const;

/** A legal text. */
export const TermsText = ({ title, parts }: Props) => (
  <View style={styles.text}>
    <TextView {...letters} bold align="center" accessibilityRole="header" text={title} />
    {parts.map(({ heading, paragraphs = [], large = false }) => (
      <View key={heading ?? paragraphs[0]} style={styles.part}>
        {heading ? <TextView {...letters} bold accessibilityRole="header" text={heading} /> : null}
        {paragraphs.map((paragraph) => (
          <TextView
            key={paragraph}
            {...letters}
            align="justify"
            size={large ? FontSizes.twenty : FontSizes.fontMin}
            text={paragraph}
          />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ text: { gap: 16, padding: 16 }, part: { gap: 8 } });
