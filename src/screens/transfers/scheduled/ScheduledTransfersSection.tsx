import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title, Touchable, useLargeLetters, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { ScheduledTransferList } from './ScheduledTransferList';
import type { ScheduledTransfers } from './useGetScheduledTransfer';

type Props = {
  /** Whether the list is initially unfolded. */
  visible: boolean;
  transfers: ScheduledTransfers;
};

/** A box that unfolds to show the scheduled transfers. The title only claims that there are any if the bank says so. */
export function ScheduledTransfersSection({ visible, transfers }: Props) {
  const [isOpen, setOpen] = useState(visible);
  const largeLetters = useLargeLetters(); // if so, hides the clock to make room for the title

  function toggle() {
    if (!isOpen) Analytics.track(Events.TRANSFERENCIAS.VER_LISTA_TFP);
    setOpen(!isOpen);
  }
  return (
    <View style={[GlobalStyles.card, styles.box]}>
      <Touchable
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.head}
        testID="ScheduledTransfersSection"
      >
        {largeLetters ? null : <Zivu name="clock" size={24} stroke={Colors.mineShaft} />}
        <Title
          text={getText(
            transfers.answer?.length
              ? 'transfers.options.youHaveScheduleTransfer'
              : 'transfers.options.scheduledTransfers',
          )}
          style={styles.title}
        />
        <Zivu name={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.mineShaft} />
      </Touchable>
      {isOpen ? <ScheduledTransferList {...transfers} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 8, marginHorizontal: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
});
