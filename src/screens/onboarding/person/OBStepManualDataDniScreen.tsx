import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton, SelectButton, useLargeLetters } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { BirthDateInput } from './BirthDateInput';
import { GenderModal } from './GenderModal';
import { GENDERS } from './genders';
import { ManualDataTextField } from './ManualDataTextField';
import { PersonChoices } from './PersonChoices';
import { usePersonChoices } from './usePersonChoices';

const WHOLE_DATE = 10;

const NOTHING = { documentOrderId: '', lastNames: '', names: '', birthDate: '', gender: '', number: '' };

/** The step in which applicants type the data of a document that the bank couldn't read. */
export function OBStepManualDataDniScreen({ navigation }: OBScreenProps<'OBStepManualDataDniScreen'>) {
  const stacked = useLargeLetters();
  const [data, setData] = useState(NOTHING);
  const [choosesGender, setChoosesGender] = useState(false);
  const { loading, ...choices } = usePersonChoices();
  const { maritalStatus, legalSituation } = choices;

  type Field = keyof typeof data;
  const set = (field: Field) => (text: string) => setData((before) => ({ ...before, [field]: text }));
  const isWhole = Object.values(data).every((text) => text !== '') && data.birthDate.length === WHOLE_DATE;

  function goOn() {
    if (!maritalStatus || !legalSituation) return;
    Analytics.track(Events.OB.ACCION_COMPLETAR_DATOS_DNI);
    navigation.navigate('OBStepConfirmManualDataDniScreen', { ...data, maritalStatus, legalSituation });
  }

  const field = (name: Field, label: string) => ({
    label,
    value: data[name],
    onChangeText: set(name),
    testID: `OBStepManualDataDniScreen.${name}`,
  });
  const half = !stacked && styles.half;
  return (
    <OpeningPage
      title={getText('OB.stepManualDataDni.title')}
      loading={loading}
      testID="OBStepManualDataDniScreen"
      foot={
        <MyButton
          label={getText('next2')}
          disabled={!isWhole || !maritalStatus || !legalSituation}
          onPressButton={goOn}
          testID="OBStepManualDataDniScreen.next"
        />
      }
    >
      <ManualDataTextField {...field('names', getText('OB.stepManualDataDni.form.name'))} />
      <ManualDataTextField {...field('lastNames', getText('OB.stepManualDataDni.form.lastname'))} />
      <View style={[styles.row, stacked && styles.stacked]}>
        <BirthDateInput
          label={getText('OB.stepManualDataDni.form.birthDate')}
          value={data.birthDate}
          onChange={set('birthDate')}
          styles={half}
          testID="OBStepManualDataDniScreen.birthDate"
        />
        <SelectButton
          label={getText('OB.stepManualDataDni.form.gender')}
          text={GENDERS.find(({ value }) => value === data.gender)?.title}
          onPress={() => setChoosesGender(true)}
          styles={[styles.gender, half]}
          testID="OBStepManualDataDniScreen.gender"
        />
      </View>
      <ManualDataTextField
        {...field('number', getText('OB.stepManualDataDni.form.documentNumber'))}
        digits={8}
      />
      <ManualDataTextField
        {...field('documentOrderId', getText('OB.stepManualDataDni.form.tramitNumber'))}
        digits={11}
      />
      <PersonChoices {...choices} />
      <GenderModal
        visible={choosesGender}
        onPress={({ value }) => {
          set('gender')(value);
          setChoosesGender(false);
        }}
        onCancel={() => setChoosesGender(false)}
      />
    </OpeningPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  stacked: { flexDirection: 'column' },
  half: { flex: 1 },
  /** Aligns the line under this field with that of the birth date beside it. */
  gender: { minHeight: 57, marginBottom: 1, paddingBottom: 14 },
});
