import { useState } from 'react';

import { EnumQuestion } from '@/constants/EnumDocumentation';
import { FlowTypes } from '@/constants/FlowTypes';
import { DocInAppService } from '@/services/DocInAppService';
import type { DynamicForm, FormQuestion } from '@/services/DocInAppService.types';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

const known: readonly string[] = Object.values(EnumQuestion);

/** An answer is sent by its id, so one without can't be given. */
const withAnswers = ({ details, ...question }: FormQuestion): FormQuestion => ({
  ...question,
  details: { ...details, options: details.options.filter(({ id }) => id) },
});

const canAsk = ({ type, details }: FormQuestion) => known.includes(type) && details.options.length > 0;

/** Loads the bank's form. Returns `null` if this app can't ask one of its questions: the web form has them all. */
async function getForm(product: string): Promise<DynamicForm | null> {
  const { title, questions } = await DocInAppService.getDynamicForm(product);
  const asked = questions.map(withAnswers);
  return asked.every(canAsk) ? { title, questions: asked } : null;
}

/**
 * Loads the bank's form: `null` for customers who can't send documents from the app. `onGate` is called as soon as that
 * is known, and again with `false` if the form then has a question that the app can't ask. Once loaded, the form doesn't
 * change any more, because the customer is filling it in.
 */
export function useDynamicForm(product: string, onGate: (isOpen: boolean) => void) {
  const isListed = useStore(({ app }) => app.docInAppEnabled);
  const { answer: isOpen } = useAnswer({
    ask: async () => isListed && !(await whyClosed(FlowTypes.MEP_DOC_IN_APP)),
    onFirst: onGate,
  });
  const [form, keepForm] = useState<DynamicForm | null>();
  const { loading, askAgain } = useAnswer({
    about: `${product} ${isOpen}`,
    ask: async () => (isOpen ? getForm(product) : undefined),
    onFirst(first) {
      if (first === undefined) return; // no new form: the customer keeps one that they have begun
      keepForm(first);
      if (!first) return onGate(false);
      AppActions.setDIATycAccepted({ payload: false }); // each form needs a new sworn statement
    },
  });
  const dynamicForm = form === undefined && isOpen === false ? null : form;
  const isWaiting = dynamicForm === undefined && (loading || isOpen === undefined);
  return { dynamicForm, loading: isWaiting, askAgain };
}
