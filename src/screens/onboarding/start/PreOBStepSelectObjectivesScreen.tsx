import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText, BorderRadiusCard, ContainerParent, Heading, MyButton } from '@/components';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { OnboardingService } from '@/services/OnboardingService';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import type { OBScreenProps } from '../OBStackParams';
import { type ObjectiveOption, objectiveOptions } from './ObjectiveOption';
import { ObjectiveRow } from './ObjectiveRow';

/** Asks why the applicant opens an account. The answer is only for analytics. */
export default function PreOBStepSelectObjectivesScreen({
  navigation,
}: OBScreenProps<'PreOBStepSelectObjectivesScreen'>) {
  const [hasLoans, setHasLoans] = useState<boolean>();
  const [chosen, setChosen] = useState<ObjectiveOption>();

  useEffect(() => {
    void whyClosed(FlowTypes.LOANS).then((notice) => setHasLoans(!notice));
    OnboardingService.setLastOnboardingStep('PreOBStepSelectObjectivesScreen').catch(noop);
  }, []);

  function goOn() {
    if (chosen) Analytics.track(chosen.event);
    navigation.dispatch(StackActions.replace('OBStepEnterSmsScreen'));
  }

  return (
    <ContainerParent loading={hasLoans === undefined} testID="PreOBStepSelectObjectivesScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.question}>
            <Heading accessibilityRole="header" text={getText('preOB.step7.title')} />
            <BodyText color={Colors.newGray} text={getText('preOB.step7.subtitle')} />
          </View>
          <View accessibilityRole="radiogroup" style={styles.options}>
            {objectiveOptions()
              .filter(({ name }) => hasLoans || name !== 'prestamos')
              .map((option) => (
                <ObjectiveRow
                  key={option.id}
                  option={option}
                  isChosen={option.id === chosen?.id}
                  onPress={() => setChosen(option)}
                />
              ))}
          </View>
        </ScrollView>
        <View style={styles.footer}>
          <MyButton label={getText('continue')} disabled={!chosen} onPressButton={goOn} />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  question: { gap: 4 },
  options: { gap: 16 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
