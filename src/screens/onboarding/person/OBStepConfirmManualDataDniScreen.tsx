import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, CheckRow, DetailRow, MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { Font } from '@/constants/Font';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { GENDERS } from './genders';
import { IdentityErrorModal } from './IdentityErrorModal';
import { showRefusalOfTyping } from './refusals';
import { useSendPerson } from './useSendPerson';

/** The step in which applicants confirm their typed data, since the bank compares it with the public register. */
export function OBStepConfirmManualDataDniScreen({
  navigation,
  route: {
    params: { maritalStatus, legalSituation, names, lastNames, birthDate, gender, number, documentOrderId },
  },
}: OBScreenProps<'OBStepConfirmManualDataDniScreen'>) {
  const [isRight, setRight] = useState(false);
  const person = useSendPerson({
    document: { names, lastNames, birthDate, gender, number, documentOrderId },
    showRefusal: (failure) =>
      showRefusalOfTyping(failure, () => navigation.popTo('OBStepManualDataDniScreen')),
    maritalStatus,
    legalSituation,
    onSent: () => Analytics.track(Events.OB.ACCION_CONFIRMAR_DATOS_DNI),
  });

  const rows = [
    [getText('OB.stepManualDataDni.form.name'), names],
    [getText('OB.stepManualDataDni.form.lastname'), lastNames],
    [getText('OB.stepManualDataDni.form.birthDate'), birthDate],
    [
      getText('OB.stepManualDataDni.form.gender'),
      GENDERS.find(({ value }) => value === gender)?.title ?? getText('OB.stepManualDataDni.genders.O'),
    ],
    [getText('OB.stepManualDataDni.form.documentNumber'), String(number)],
    [getText('OB.stepManualDataDni.form.tramitNumber'), documentOrderId],
  ] as const;
  const choices = [
    [getText('OB.stepDataPersonal.maritalStatus'), maritalStatus.description],
    [getText('occupation'), legalSituation.description],
  ] as const;
  return (
    <OpeningPage
      title={getText('OB.stepConfirmManualDataDni.title')}
      loading={person.loading}
      testID="OBStepConfirmManualDataDniScreen"
      foot={
        <MyButton
          label={getText('continue')}
          disabled={!isRight}
          onPressButton={person.sendPerson}
          testID="OBStepConfirmManualDataDniScreen.continue"
        />
      }
    >
      <View style={styles.box}>
        {rows.map(([label, value]) => (
          <DetailRow key={label} title={label} description={value} titleStyle={styles.label} />
        ))}
        <View style={styles.choices}>
          {choices.map(([label, value]) => (
            <View key={label} style={styles.choice}>
              <BodyText bold text={label} />
              <BodyText text={value} />
            </View>
          ))}
        </View>
      </View>
      <BodyText color={Colors.newGray} text={getText('OB.stepConfirmManualDataDni.warning')} />
      <CheckRow
        size={20}
        text={getText('OB.stepConfirmManualDataDni.confirm')}
        isChecked={isRight}
        onPress={() => setRight(!isRight)}
      />
      <IdentityErrorModal {...person.faceError} />
    </OpeningPage>
  );
}

const styles = StyleSheet.create({
  box: { ...frame, padding: 16, paddingTop: 8 },
  label: { fontFamily: Font.bold, color: Colors.mineShaft },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 8 },
  choice: { flexGrow: 1, flexBasis: '40%' },
});
