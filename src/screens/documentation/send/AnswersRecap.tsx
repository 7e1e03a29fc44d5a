import { EnumQuestion } from '@/constants/EnumDocumentation';
import type { FormQuestion } from '@/services/DocInAppService.types';

import type { Answers } from '../Answers';
import { AttachedFile } from '../fields/AttachedFile';
import { QuestionAnswerView } from './QuestionAnswerView';

type Props = { questions: readonly FormQuestion[]; answers: Answers };

/** The list of all answers, read-only. */
export const AnswersRecap = ({ questions, answers }: Props) =>
  questions.map(({ id, title, type }, place) => {
    const given = answers[place] ?? [];
    return type === EnumQuestion.attach ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same file may be there twice
      given.map((entry, file) => <AttachedFile key={`${id}-${file}`} entry={entry} />)
    ) : (
      <QuestionAnswerView key={id} question={title} answer={given[0]?.label} />
    );
  });
