import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton, TextView } from '@/components';
import { CsatComponent } from '@/components/promotions/CsatComponent';
import { CsatType } from '@/constants/CsatType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { ReceiverName } from '@/navigation/done/ReceiverName';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';
import type { TransferScreenProps } from '../TransferStackParams';
import { DoneAmount } from './DoneAmount';

type Done = TransferScreenProps<'TransferDoneScreen'>;

const sentAs = { [CsatType.MALA]: 'mala', [CsatType.MASO]: 'regular', [CsatType.GENIAL]: 'buena' };

/** Who will get how much, and a question. */
export function ScheduledTransferDoneFooter() {
  const navigation = useNavigation<Done['navigation']>();
  const { destinationName, amount, currency } = useRoute<Done['route']>().params;
  const [opinion, setOpinion] = useState<CsatType | null>(null);

  function answer(face: CsatType) {
    Analytics.track({
      ...Events.TRANSFERENCIAS.ACCION_CSAT_TFP,
      param: { seleccion_usuario: sentAs[face] },
    });
    setOpinion(face);
  }
  const showScheduled = () =>
    navigation.replace('TransferStack', {
      screen: 'TransfersHomeScreen',
      params: { showTransferParam: true },
    });

  return (
    <View style={styles.panel}>
      <TextView
        size={FontSizes.fontSubTitle}
        color={Colors.newGray}
        text={getText('transfers.options.youSentTo')}
      />
      <ReceiverName name={destinationName} />
      <DoneAmount amount={amount} currency={currency} />
      <CsatComponent
        visible
        selectedCsat={opinion}
        onClose={noop}
        onPressMala={() => answer(CsatType.MALA)}
        onPressMaso={() => answer(CsatType.MASO)}
        onPressGenial={() => answer(CsatType.GENIAL)}
        styleContainer={styles.survey}
      />
      <MyButton label={getText('transfers.doneFooter.finalize')} onPressButton={showScheduled} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
  survey: {
    marginTop: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
