import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** A tag with the customer's own description of a contact, if there is one. */
export const DescriptionTag = ({ text }: { text: string | undefined }) =>
  text ? (
    <View style={styles.tag}>
      <TextView medium size={FontSizes.fontMin} color={Colors.blueText} text={text} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.labelBlue,
  },
});
