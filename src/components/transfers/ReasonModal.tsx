import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2 } from '@/components/lists/ListItem2';
import { BottomModal } from '@/components/modals/BottomModal';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import type { TransferReason } from '@/services/TransferService.types';
import { noop } from '@/utils/noop';

type Props = {
  visible?: boolean | undefined;
  reasons?: readonly TransferReason[] | undefined;
  /** The current choice. */
  reason?: { code?: string | undefined } | undefined;
  /** Called with the chosen reason. The parent must hide the sheet. */
  onSelectReason?: ((reason: TransferReason) => void) | undefined;
  onPressClose?: (() => void) | undefined;
};

/** A sheet to choose what a transfer is for, from the bank's list. */
export const ReasonModal = ({
  visible = false,
  reasons = [],
  reason = {},
  onSelectReason = noop,
  onPressClose = noop,
}: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onPressClose} testID="ReasonModal">
    <Heading accessibilityRole="header" text={getText('transfers.selectReason')} style={styles.title} />
    <View accessibilityRole="radiogroup" style={styles.list}>
      {reasons.map((each) => (
        <ListItem2
          key={each.code}
          underline
          title={each.title}
          onPress={() => onSelectReason(each)}
          right={each.code === reason.code ? <AppPicture name="ic_check" size={24} /> : null}
          underlineStyle={styles.line}
        />
      ))}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  list: { paddingBottom: 24 },
  line: { width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 },
});
