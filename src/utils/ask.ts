import { Message } from './message';
import { noop } from './noop';

type Question = {
  title?: string;
  text?: string;
  /** Label of the confirming button: says what it does. */
  yes?: string;
  /** Hides the "Cancelar" button. Dismissing the question still counts as no. */
  withoutNo?: true;
};

/** Asks the customer a yes-or-no question. Whatever closes it without a yes counts as no. */
export const ask = ({ title, text, yes, withoutNo }: Question): Promise<boolean> =>
  new Promise((answer) => {
    if (!Message.current) answer(false);
    Message.current?.show(
      title,
      text,
      noop,
      () => answer(true),
      withoutNo,
      yes,
      () => answer(false),
    );
  });
