import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, Heading, MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type { DocInAppScreenProps } from '../DocInAppStackParams';
import { AnswersRecap } from './AnswersRecap';
import { QuestionAnswerView } from './QuestionAnswerView';
import { useSendAnswers } from './useSendAnswers';

/** The summary of the answers, for the customer to check before they are sent. */
export function DIAConfirmScreen({ navigation, route }: DocInAppScreenProps<'DIAConfirmScreen'>) {
  const { questions, answers, product } = route.params;
  const isSworn = useStore(({ app }) => app.dia.tycAccepted);
  const { loading, handleSendAnswers } = useSendAnswers();
  const [today] = useState(() => Formatter.dateCompleteYear(bankToday()));
  useEffect(() => Analytics.track(Events.DIA.DISPLAY_RECAP_MEP), []);

  function goOn() {
    if (isSworn) void handleSendAnswers(answers, product, true);
    else navigation.navigate('DIATyCScreen', { answers, product });
  }

  return (
    <ContainerParent loading={loading} backgroundColor={Colors.dodgerBlue} testID="DIAConfirmScreen">
      <View style={styles.page}>
        <Heading color={Colors.white} accessibilityRole="header" text={getText('dia.recap.title')} />
        <View style={[GlobalStyles.card, styles.card]}>
          <ScrollView style={styles.box} contentContainerStyle={styles.answers}>
            <QuestionAnswerView question={getText('dia.recap.date')} answer={today} />
            <AnswersRecap questions={questions} answers={answers} />
          </ScrollView>
          <MyButton label={getText('continue')} onPressButton={goOn} testID="DIAConfirmScreen.continue" />
        </View>
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16 },
  card: { flexShrink: 1, padding: 16 },
  box: { ...frame, flexGrow: 0 },
  answers: { gap: 16, padding: 16 },
});
