import { useRef } from 'react';

import { EnumQuestion } from '@/constants/EnumDocumentation';
import { FlowTypes } from '@/constants/FlowTypes';
import { DocInAppService } from '@/services/DocInAppService';
import type { DynamicForm } from '@/services/DocInAppService.types';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

const known: readonly string[] = Object.values(EnumQuestion);

/** What this app can't ask is left to the bank's web form. */
async function getForm(product: string): Promise<DynamicForm> {
  const { title, questions = [] } = await DocInAppService.getDynamicForm(product);
  AppActions.setDIATycAccepted({ payload: false }); // each form is sworn to anew
  return { title, questions: questions.filter(({ type }) => known.includes(type)) };
}

/**
 * The bank's form, for who may send documents from the app; null for everybody else. `onGate` is told as soon as that
 * is known. Once there, it stays: the customer is filling it in.
 */
export function useDynamicForm(product: string, onGate: (isOpen: boolean) => void) {
  const isListed = useStore(({ app }) => app.docInAppEnabled);
  const form = useRef<DynamicForm>(undefined);
  const { answer, loading, askAgain } = useAnswer({
    about: product,
    async ask() {
      if (form.current) return form.current;
      const isOpen = isListed && !(await whyClosed(FlowTypes.MEP_DOC_IN_APP));
      onGate(isOpen);
      if (!isOpen) return null;
      form.current = await getForm(product);
      return form.current;
    },
  });
  return { dynamicForm: answer, loading, askAgain };
}
