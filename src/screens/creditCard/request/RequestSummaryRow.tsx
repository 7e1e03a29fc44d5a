import { StyleSheet, View } from 'react-native';

import { BodyText, LinkText, Title } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { title: string; description: string; titleButton: string; actionButton: () => void };

/** A row of the summary, with a link to the document behind it or to the page that changes it. */
export const RequestSummaryRow = ({ title, description, titleButton, actionButton }: Props) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <Title text={title} />
      <BodyText text={description} />
    </View>
    <LinkText
      semiBold
      align="right"
      color={Colors.brandBlue}
      text={titleButton}
      onPress={actionButton}
      style={styles.link}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
  words: { flexGrow: 1, flexBasis: 140 },
  link: { paddingVertical: 12 },
});
