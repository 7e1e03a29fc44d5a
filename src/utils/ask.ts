import { Message } from './message';
import { noop } from './noop';

type Question = {
  title?: string;
  text?: string;
  /** The button that says yes, in the words of what it does. */
  yes?: string;
  /** Offers no "Cancelar". Who only takes the question away still says no. */
  withoutNo?: true;
};

/** Asks the customer, who says yes or no. Whatever takes the question away says no. */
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
