import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPair, CsatModal, LinkText, SecondLine, Zivu } from '@/components';
import { CsatType } from '@/constants/CsatType';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { anotherOperation } from '@/navigation/done/anotherOperation';
import { ReceiptRows } from '@/navigation/done/ReceiptRows';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';

import type { TransferScreenProps } from '../TransferStackParams';
import { DoneAmount } from './DoneAmount';

type Done = TransferScreenProps<'TransferDoneScreen'>;

const noReceipt = async () => undefined;

/** The receiver and the amount of a transfer just made, its receipt, and the buttons to go on. */
export function TransferFooter() {
  const navigation = useNavigation<Done['navigation']>();
  const {
    destinationName,
    amount,
    currency,
    showNewContactAdded,
    onCreateReceipt = noReceipt,
  } = useRoute<Done['route']>().params;
  const [survey, setSurvey] = useState(false);
  const [opinion, setOpinion] = useState<CsatType | null>(null);

  function answer(face: CsatType) {
    Analytics.track({ ...Events.CSAT.ACCION_CSAT_TRANSFERENCIA, param: { seleccion_usuario: face } });
    setOpinion(face);
  }
  function askOpinion() {
    setOpinion(null);
    setSurvey(true);
  }
  const endSurvey = () => setSurvey(false);

  function finish() {
    // In a tab of the home, the stack stays mounted and would show this page again.
    if (navigation.getParent()?.getState().type === 'tab') navigation.replace('TransfersHomeScreen');
    navigation.navigate('HomeStack', { screen: 'Account' });
  }

  return (
    <>
      <ReceiptRows
        label={getText('transfers.doneFooter.youSentTo')}
        name={destinationName}
        amount={<DoneAmount amount={amount} currency={currency} />}
        onCreateReceipt={onCreateReceipt}
      />
      {showNewContactAdded ? (
        <View style={styles.contact}>
          <Zivu name="newContact" size={18} stroke={Colors.greenGoal2} />
          <SecondLine color={Colors.mineShaft} text={getText('transfers.doneFooter.newContactAdded')} />
        </View>
      ) : null}
      <ButtonPair
        buttons={[
          {
            ...anotherOperation(() => navigation.replace('TransfersHomeScreen')),
            testID: 'TransferFooter.newTransferButton',
          },
          {
            label: getText('transfers.doneFooter.finalize'),
            onPressButton: finish,
            testID: 'TransferFooter.doneButton',
          },
        ]}
        style={styles.buttons}
      />
      <LinkText
        semiBold
        align="center"
        text={getText('csat.howWereYouExperience')}
        onPress={askOpinion}
        style={styles.survey}
      />
      <CsatModal
        visible={survey}
        selectedCsat={opinion}
        onClose={endSurvey}
        onPressMala={() => answer(CsatType.MALA)}
        onPressMaso={() => answer(CsatType.MASO)}
        onPressGenial={() => answer(CsatType.GENIAL)}
        finalizeAction={endSurvey}
        finalizeTextButton={getText('ok')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  contact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 16 },
  buttons: { marginTop: 24 },
  survey: { marginTop: 12, paddingVertical: 12 },
});
