import { StyleSheet, View } from 'react-native';

import { AppPicture, useLargeLetters } from '@/components';
import { EnumQuestion } from '@/constants/EnumDocumentation';
import type { FormQuestion } from '@/services/DocInAppService.types';

import type { Answers } from '../Answers';
import { AttachQuestion } from './AttachQuestion';
import { FieldRow } from './FieldRow';

type Props = {
  questions: readonly FormQuestion[];
  answers: Answers;
  onOpenQuestionModal: (question: FormQuestion, place: number) => void;
  /** Called with the index of a question and that of one of its files. */
  onDelete: (question: number, file: number) => void;
};

/** The bank's questions, with the customer's answers so far. */
export function DrawOptions({ questions, answers, onOpenQuestionModal, onDelete }: Props) {
  const largeLetters = useLargeLetters();
  return (
    <View style={styles.questions}>
      {questions.map((question, place) => {
        const given = answers[place] ?? [];
        const choice = given[0]?.label;
        const open = () => onOpenQuestionModal(question, place);
        return question.type === EnumQuestion.attach ? (
          <AttachQuestion
            key={question.id}
            question={question}
            files={given}
            onOpen={open}
            onDelete={(file) => onDelete(place, file)}
          />
        ) : (
          <FieldRow
            key={question.id}
            title={choice ?? question.title}
            lines={largeLetters ? undefined : 1}
            right={<AppPicture name="arrow_down" />}
            accessibilityLabel={choice && `${question.title}: ${choice}`}
            onPress={open}
            testID={choice === undefined ? 'DropDownOptionQuestion' : 'DropDownOptionAnswer'}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ questions: { gap: 16 } });
