import { StyleSheet, View } from 'react-native';

import { CardText } from './CardText';

type Props = {
  /** The kind of payment method, or that its balance is too low. */
  tag: string;
  isShort: boolean;
  /** A second text, next to the tag. */
  second: string | undefined;
  isSecondFramed: boolean;
  color: string;
};

/** The first line of text on a card. */
export const CardTags = ({ tag, isShort, second, isSecondFramed, color }: Props) => (
  <View style={styles.row}>
    <View style={[styles.tag, { borderColor: color }, isShort && styles.short]}>
      <CardText color={color} text={tag} />
    </View>
    {second ? (
      <View style={isSecondFramed && [styles.tag, { borderColor: color }]}>
        <CardText color={color} text={second} />
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  /** The right corner is left free for the logo. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingRight: 40 },
  tag: { paddingHorizontal: 10, paddingVertical: 2, borderWidth: 1, borderRadius: 32 },
  short: { backgroundColor: 'rgba(52, 52, 52, 0.25)' },
});
