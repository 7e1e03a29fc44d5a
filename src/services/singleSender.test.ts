import { ServiceError } from './http/ServiceError';
import { singleSender } from './singleSender';

/** Presses until the sender is content, and tells what it said each time. */
async function press(answers: (number | undefined | 'yes')[]) {
  const rest = [...answers];
  const send = singleSender({
    async send() {
      const answer = rest.shift();
      if (answer !== 'yes') throw new ServiceError(answer);
    },
    isRepeated: ({ status }) => status === 422,
  });
  const told: unknown[] = [];
  for (const _ of answers)
    told.push(
      await send(undefined).then(
        () => 'done',
        ({ status, code }: ServiceError) => code || status,
      ),
    );
  return told;
}

test.each([
  ['a first order that is refused as a duplicate throws the refusal', [422], [422]],
  ['a repeat that is refused after a lost answer counts as done', [undefined, 422], ['LOST_ANSWER', 'done']],
  ['a repeat refused after errors counts as done', [500, 0, 422], ['LOST_ANSWER', 'LOST_ANSWER', 'done']],
  ['an order that didn’t arrive is accepted when it is sent again', [540, 'yes'], ['LOST_ANSWER', 'done']],
  ['after a clear refusal, a refusal as a duplicate is still thrown', [400, 422], [400, 422]],
] as const)('%s', async (_, answers, told) => expect(await press([...answers])).toEqual(told));
