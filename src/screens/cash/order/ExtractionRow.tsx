import { StyleSheet, View } from 'react-native';

import { BodyText, ListItem2, TextView } from '@/components';
import type { Extraction } from '@/services/CashExtractionService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = { extraction: Extraction; onPress: () => void };

/** A row for a past order of cash: its date, its receiver and its amount. */
export function ExtractionRow({ extraction, onPress }: Props) {
  const { amount, extractionContact, operation } = extraction;
  return (
    <ListItem2
      lines={1}
      title={`${extractionContact.name} ${extractionContact.lastName}`}
      left={
        <View style={styles.date}>
          <TextView
            medium
            align="center"
            size={FontSizes.fontMin}
            color={Colors.blueText}
            text={Formatter.dateDayMonth(operation.created)}
          />
        </View>
      }
      right={<BodyText medium text={Formatter.currency(amount)} />}
      onPress={onPress}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.borderGrey,
  },
  /** As wide as the longest date, so that the names are aligned. */
  date: {
    minWidth: 60,
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.labelBlue,
  },
});
