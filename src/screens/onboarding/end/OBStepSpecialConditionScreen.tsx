import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, MyButton, StepIndicator, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import ScreenNames from '@/navigation/ScreenNames';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { OBScreenProps } from '../OBStackParams';
import { type Condition, conditionTexts } from './conditions';
import { SpecialConditionItem } from './SpecialConditionItem';
import { useSendSpecialConditions } from './useSendSpecialConditions';

/** Asks which of four conditions apply. "None" and each of them exclude each other. */
export function OBStepSpecialConditionScreen({ navigation }: OBScreenProps<'OBStepSpecialConditionScreen'>) {
  const [declared, setDeclared] = useState<readonly Condition[]>([]);
  const [isNone, setNone] = useState(false);
  const { loading, sendSpecialConditions } = useSendSpecialConditions({
    isPEP: declared.includes('PEP'),
    isFATCA: declared.includes('FATCA'),
    isOCDE: declared.includes('OCDE'),
    isOS: declared.includes('OS'),
  });

  function toggle(condition: Condition) {
    setNone(false);
    setDeclared(
      declared.includes(condition)
        ? declared.filter((other) => other !== condition)
        : [...declared, condition],
    );
  }

  function toggleNone() {
    setDeclared([]);
    setNone(!isNone);
  }

  async function confirm() {
    if (await sendSpecialConditions())
      navigation.dispatch(StackActions.replace(ScreenNames.OB.OBStepSetAddressScreen));
  }

  return (
    <ContainerParent loading={loading} testID="OBStepSpecialConditionScreen">
      <StepIndicator steps={4} currentStep={2} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.question}>
          <TextView
            bold
            align="center"
            accessibilityRole="header"
            size={FontSizes.fontTitle}
            color={Colors.mineShaft}
            text={getText('OB.stepSpecialCondition.title')}
          />
          <TextView
            medium
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.newGray}
            text={getText('OB.stepSpecialCondition.subtitle')}
          />
        </View>
        {conditionTexts().map(({ text, ...explained }) => (
          <SpecialConditionItem
            key={explained.name}
            text={text}
            explained={explained}
            isChecked={declared.includes(explained.name)}
            onPress={() => toggle(explained.name)}
          />
        ))}
        <SpecialConditionItem
          text={getText('OB.stepSpecialCondition.none.text')}
          isChecked={isNone}
          onPress={toggleNone}
        />
      </ScrollView>
      <View style={styles.footer}>
        <MyButton
          label={getText('confirm')}
          disabled={declared.length === 0 && !isNone}
          onPressButton={() => void confirm()}
          testID="OBStepSpecialConditionScreen.confirm"
        />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 24 },
  question: { gap: 8, marginBottom: 32 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
