import { EnumQuestion } from '@/constants/EnumDocumentation';
import type { FormQuestion, SubmissionEntry } from '@/services/DocInAppService.types';

/** The answers, by the index of the question: one entry for a choice, or one per file. `undefined` until answered. */
export type Answers = readonly (readonly SubmissionEntry[] | undefined)[];

/** Adds an answer. A choice replaces the previous one; a file is added to the others. */
export function withAnswer(answers: Answers, place: number, type: EnumQuestion, entry: SubmissionEntry) {
  const files = type === EnumQuestion.attach ? (answers[place] ?? []) : [];
  return Object.assign([...answers], { [place]: [...files, entry] });
}

export const withoutFile = (answers: Answers, place: number, file: number): Answers =>
  answers.map((given, index) => (index === place ? given?.filter((_, each) => each !== file) : given));

export const isComplete = (answers: Answers, questions: readonly FormQuestion[]): boolean =>
  questions.every((_, place) => answers[place]?.length && answers[place].every(({ label }) => label));
