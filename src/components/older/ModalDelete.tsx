import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Notice } from '@/components/layout/Notice';
import { NewCenterModal } from '@/components/modals/NewCenterModal';
import { BodyText } from '@/components/texts/BodyText';
import { SecondLine } from '@/components/texts/SecondLine';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = {
  visible?: boolean;
  title?: string;
  subtitle?: string;
  /** The ways to contact the bank, each with its number or address. */
  data?: readonly { label: string; value: string; onPress: () => void }[];
  /** The hours in which the bank can be reached. */
  legend?: string;
  onCancel?: () => void;
};

/** A modal that tells how to cancel a product which only the bank's staff can cancel. */
export const ModalDelete = ({
  visible = false,
  title,
  subtitle,
  data = [],
  legend = getText('delete.legend'),
  onCancel = noop,
}: Props) => (
  <NewCenterModal visible={visible} onClose={onCancel} testID="ModalDelete">
    <Notice title={title} text={subtitle}>
      {data.map(({ label, value, onPress }) => (
        <Pressable key={label} accessibilityRole="link" onPress={onPress} style={styles.row}>
          <BodyText text={label} />
          <BodyText medium color={Colors.dodgerBlue} text={value} />
        </Pressable>
      ))}
      <SecondLine align="center" text={legend} style={styles.legend} />
    </Notice>
  </NewCenterModal>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    minHeight: 44,
  },
  legend: { marginTop: 8 },
});
