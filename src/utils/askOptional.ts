import { PATIENCE_MS } from './inTime';
import { briefly } from './openCalls';

type Question<Answer> = {
  about: string;
  ask: () => Promise<Answer>;
  onFailure: (error: unknown) => void;
};

/**
 * Makes a question for `useOptional(useAnswer(…))` whose `onFailure` opens a sheet. It is only called while the customer
 * is waiting: later, the sheet would open over what they are doing by then.
 */
export function askOptional<Answer>({ about, ask, onFailure }: Question<Answer>): Question<Answer> {
  let begun = 0;
  return {
    about,
    ask() {
      begun = Date.now();
      return briefly(ask);
    },
    onFailure(error) {
      if (Date.now() - begun < PATIENCE_MS) onFailure(error);
    },
  };
}
