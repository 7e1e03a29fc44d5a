import type { FormQuestion } from '@/services/DocInAppService.types';

import { isComplete, withAnswer, withoutFile } from './Answers';

const question = (type: FormQuestion['type']): FormQuestion => ({
  id: type,
  title: '',
  type,
  details: { title: '', options: [] },
});
const questions = [question('DROP_DOWN'), question('ATTACH')];
const entry = (label: string) => ({ questionId: 'any', title: '', optionId: label, label });

test('a new choice replaces the old one, files add up, and without files a question is unanswered again', () => {
  const attached = withAnswer([], 1, 'ATTACH', entry('June'));
  const both = withAnswer(attached, 1, 'ATTACH', entry('July'));
  expect(isComplete(both, questions)).toBe(false);
  const chosen = withAnswer(withAnswer(both, 0, 'DROP_DOWN', entry('A')), 0, 'DROP_DOWN', entry('B'));
  expect(chosen).toEqual([[entry('B')], [entry('June'), entry('July')]]);
  expect(isComplete(chosen, questions)).toBe(true);

  const withoutJune = withoutFile(chosen, 1, 0);
  expect(withoutJune[1]).toEqual([entry('July')]);
  expect(isComplete(withoutFile(withoutJune, 1, 0), questions)).toBe(false);
  expect(isComplete(withAnswer(chosen, 0, 'DROP_DOWN', entry('')), questions)).toBe(false);
  expect(isComplete([], [])).toBe(true);
});
