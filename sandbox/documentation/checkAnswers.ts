import type { DynamicForm, FormQuestion, SubmissionEntry } from '../../src/services/DocInAppService.types.ts';
import { listOf } from '../frame/listOf.ts';
import { Refusal } from '../frame/Refusal.ts';

const LARGEST = 5 * 1024 * 1024;

/** How PDF, JPEG, PNG, GIF, WebP, BMP and TIFF files begin, and those of newer phones: HEIC and AVIF. */
const KNOWN = /^(%PDF-|\xff\xd8\xff|\x89PNG|GIF8|RIFF|BM|II\*\0|MM\0\*|....ftyp(he|mif|avif))/s;

function isDocument(base64: unknown) {
  const content = Buffer.from(String(base64 ?? ''), 'base64');
  return content.length <= LARGEST && KNOWN.test(content.toString('latin1', 0, 12));
}

function isAnswered({ id, type, maxAttach = 1, details }: FormQuestion, answers: readonly SubmissionEntry[]) {
  const given = answers.filter(({ questionId }) => questionId === id);
  const isAttached = type === 'ATTACH';
  const isFitting = ({ optionId, file }: SubmissionEntry) =>
    details.options.some((option) => option.id === optionId) &&
    (isAttached ? isDocument(file?.base64) : !file);
  return given.length > 0 && given.length <= (isAttached ? maxAttach : 1) && given.every(isFitting);
}

/** Refuses incomplete or invalid answers to a form. */
export function checkAnswers({ questions }: DynamicForm, answers: readonly SubmissionEntry[] | undefined) {
  if (!questions.every((question) => isAnswered(question, listOf(answers))))
    throw new Refusal(400, 'BAD_REQUEST');
}
