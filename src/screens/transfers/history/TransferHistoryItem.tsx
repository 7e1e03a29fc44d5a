import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, ListItem2, SecondLine, Title, Touchable, useLargeLetters, Zivu } from '@/components';
import { RoundBadge } from '@/components/drawings/RoundBadge';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { TransferRecord } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { bankDidi } from '@/utils/bankDidi';
import Formatter from '@/utils/Formatter';
import { capitalizeWords, getElipsedSentence } from '@/utils/texts';

import { isPending } from './isPending';

type Props = {
  transfer: TransferRecord;
  onPress: () => void;
  onRepeat: () => void;
  /** Called when the row shows a transfer that still waits for funds. */
  onPending: () => void;
};

/** A row for a past transfer, with a button to repeat it. A transfer that still waits for funds can only be opened. */
export function TransferHistoryItem({ transfer, onPress, onRepeat, onPending }: Props) {
  const { token, destinationSubAccount: to, originSubAccount: from, amount, updated } = transfer;
  const pending = isPending(transfer);
  const tellPending = useEffectEvent(onPending);
  useEffect(() => {
    if (pending && token) tellPending();
  }, [pending, token]);
  const flexBasis = useLargeLetters() ? '100%' : 200; // the full width, so that no name breaks inside a word
  const name = capitalizeWords(to.contact.fullName).trim();

  const texts = (
    <View style={styles.texts}>
      <Title text={pending ? `${getText('transfers.pending')} - ${name}` : name} />
      {to.bank ? <SecondLine text={getElipsedSentence(to.bank, 20)} /> : null}
      <View style={styles.amount}>
        <BodyText bold text={Formatter.currency(amount, symbolOf(from.currency))} />
        <SecondLine text={Formatter.date(updated)} />
      </View>
    </View>
  );
  return (
    <View style={[GlobalStyles.card, styles.card]}>
      <View style={[styles.transfer, { flexBasis }]}>
        <ListItem2
          title={texts}
          onPress={onPress}
          left={
            pending ? (
              <RoundBadge size={40} fill={Colors.borderGrey}>
                <Zivu name="clock" size={24} stroke={Colors.mineShaft} />
              </RoundBadge>
            ) : (
              <Zivu name={bankDidi(to.logoName)} size={40} />
            )
          }
          right={
            pending ? (
              <BodyText bold color={Colors.dodgerBlue} text={getText('see')} style={styles.see} />
            ) : null
          }
          style={styles.row}
        />
      </View>
      {pending ? null : (
        <Touchable
          accessibilityLabel={`${getText('transfers.repeat')}: ${name}`}
          onPress={onRepeat}
          style={styles.repeat}
          testID={`TransferHistoryItem.RepeatButton_${to.token}`}
        >
          <BodyText bold color={Colors.dodgerBlue} text={getText('transfers.repeat')} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 8,
    marginHorizontal: 16,
  },
  transfer: { flexGrow: 1 },
  row: { paddingVertical: 12, paddingLeft: 12, paddingRight: 8 },
  texts: { flex: 1 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  /** Aligns "Ver" with "Repetir" in the other rows. */
  see: { marginRight: 8 },
  repeat: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
