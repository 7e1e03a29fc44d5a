import { useState } from 'react';

import type {
  InvestorOption,
  InvestorProfileQuestion,
  InvestorTestAnswer,
} from '@/services/DollarMepService.types';

type Questions = InvestorProfileQuestion['questions'];

/** Holds the page and one answer per question. Going back keeps all answers. */
export function useTestAnswers(questions: Questions) {
  const [page, setPage] = useState(0);
  const [chosen, setChosen] = useState<readonly (InvestorOption | undefined)[]>([]);
  const isLast = page === questions.length - 1;

  return {
    page,
    isLast,
    selected: chosen[page],
    choose: (option: InvestorOption) =>
      setChosen(questions.map((_, index) => (index === page ? option : chosen[index]))),
    showNext: () => setPage(page + 1),
    showPrevious: () => setPage(page - 1),
    answers: (): InvestorTestAnswer[] =>
      chosen.flatMap((option, index) => (option ? [{ id: index + 1, option }] : [])),
  };
}
