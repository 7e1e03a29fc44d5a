import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, OpinionQuestion } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { ReceiverName } from '@/navigation/done/ReceiverName';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import type { TransferScreenProps } from '../TransferStackParams';
import { DoneAmount } from './DoneAmount';

type Done = TransferScreenProps<'TransferDoneScreen'>;

/** The receiver and the amount of a transfer just scheduled, and a survey. */
export function ScheduledTransferDoneFooter() {
  const navigation = useNavigation<Done['navigation']>();
  const { destinationName, amount, currency } = useRoute<Done['route']>().params;
  const showScheduled = () =>
    navigation.replace('TransferStack', {
      screen: 'TransfersHomeScreen',
      params: { showTransferParam: true },
    });

  return (
    <View style={styles.panel}>
      <BodyText color={Colors.newGray} text={getText('transfers.options.youSentTo')} />
      <ReceiverName name={destinationName} />
      <DoneAmount amount={amount} currency={currency} />
      <OpinionQuestion event={Events.TRANSFERENCIAS.ACCION_CSAT_TFP} style={styles.survey} />
      <MyButton label={getText('transfers.doneFooter.finalize')} onPressButton={showScheduled} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
  survey: { ...frame, marginTop: 16, backgroundColor: Colors.white },
});
