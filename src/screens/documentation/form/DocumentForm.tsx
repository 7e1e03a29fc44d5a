import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Heading, MyButton } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import type { DynamicForm, FormQuestion } from '@/services/DocInAppService.types';
import { prolongSession } from '@/services/session/SessionTimeout';

import { type Answers, isComplete, withAnswer, withoutFile } from '../Answers';
import { DrawOptions } from '../fields/DrawOptions';
import { type AnswerSheet, AnswerSheets } from './AnswerSheets';

type Props = {
  form: DynamicForm;
  onShowRequired: () => void;
  onContinue: (answers: Answers) => void;
};

/** The form's questions, with the sheets to answer them. */
export function DocumentForm({ form: { title, questions }, onShowRequired, onContinue }: Props) {
  const [answers, setAnswers] = useState<Answers>([]);
  const [asked, setAsked] = useState<{ question: FormQuestion; place: number }>();
  const sheets = useSheets<AnswerSheet>();

  function ask(question: FormQuestion, place: number) {
    setAsked({ question, place });
    sheets.show('options');
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.questions}>
        <Heading align="center" accessibilityRole="header" text={title} />
        <DrawOptions
          questions={questions}
          answers={answers}
          onOpenQuestionModal={ask}
          onDelete={(place, file) => setAnswers(withoutFile(answers, place, file))}
        />
      </ScrollView>
      <View style={styles.foot}>
        <MyButton inverted label={getText('dia.showRequired')} onPressButton={onShowRequired} />
        <MyButton
          label={getText('continue')}
          disabled={!isComplete(answers, questions)}
          onPressButton={() => onContinue(answers)}
          testID="DIADocFormScreen.continue"
        />
      </View>
      {asked ? (
        <AnswerSheets
          sheets={sheets}
          question={asked.question}
          onAnswer={(entry) => {
            if (!prolongSession()) return;
            setAnswers((given) => withAnswer(given, asked.place, asked.question.type, entry));
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  questions: { gap: 24, padding: 16, paddingTop: 24 },
  foot: { padding: 16, paddingTop: 0 },
});
