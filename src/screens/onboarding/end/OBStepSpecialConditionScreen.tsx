import { StackActions } from '@react-navigation/native';
import { useState } from 'react';

import { MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { sendStep } from '../sendStep';
import { type Condition, conditionTexts } from './conditionTexts';
import { SpecialConditionItem } from './SpecialConditionItem';

/** Asks which of four legal conditions apply. "None" clears them, and each of them clears "none". */
export function OBStepSpecialConditionScreen({ navigation }: OBScreenProps<'OBStepSpecialConditionScreen'>) {
  const [declared, setDeclared] = useState<readonly Condition[]>([]);
  const [isNone, setNone] = useState(false);
  const { loading, waitFor } = useLoading();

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
    const answers = [
      declared.includes('PEP'),
      declared.includes('FATCA'),
      declared.includes('OCDE'),
      declared.includes('OS'),
    ] as const;
    const sent = sendStep(() => OnboardingService.updateSpecialCondition(...answers));
    const failure = await whileHere(waitFor(sent));
    if (failure) showGenericError();
    else navigation.dispatch(StackActions.replace('OBStepSetAddressScreen'));
  }

  return (
    <OpeningPage
      title={getText('OB.stepSpecialCondition.title')}
      subtitle={getText('OB.stepSpecialCondition.subtitle')}
      progress={{ steps: 4, currentStep: 2 }}
      loading={loading}
      testID="OBStepSpecialConditionScreen"
      foot={
        <MyButton
          label={getText('confirm')}
          disabled={declared.length === 0 && !isNone}
          onPressButton={() => void confirm()}
          testID="OBStepSpecialConditionScreen.confirm"
        />
      }
    >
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
    </OpeningPage>
  );
}
