import { EnumQuestion } from '@/constants/EnumDocumentation';
import type { FormQuestion, SubmissionEntry } from '@/services/DocInAppService.types';

/** By the place of its question, what was answered: one choice, or an entry per file. Places may still be empty. */
export type Answers = readonly (readonly SubmissionEntry[] | undefined)[];

/** A new choice takes the place of the one before; a file joins the others. */
export function withAnswer(answers: Answers, place: number, type: EnumQuestion, entry: SubmissionEntry) {
  const files = type === EnumQuestion.attach ? (answers[place] ?? []) : [];
  return Object.assign([...answers], { [place]: [...files, entry] });
}

export const withoutFile = (answers: Answers, place: number, file: number): Answers =>
  answers.map((given, index) => (index === place ? given?.filter((_, each) => each !== file) : given));

export const isComplete = (answers: Answers, questions: readonly FormQuestion[]): boolean =>
  questions.every((_, place) => answers[place]?.length && answers[place].every(({ label }) => label));
