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
  ['a refusal at first is one', [422], [422]],
  ['after a lost answer it means that the order has arrived', [undefined, 422], ['LOST_ANSWER', 'done']],
  ['the same when the bank broke down', [500, 0, 422], ['LOST_ANSWER', 'LOST_ANSWER', 'done']],
  ['what didn’t arrive is taken then', [540, 'yes'], ['LOST_ANSWER', 'done']],
  ['a clear refusal leaves nothing unsure', [400, 422], [400, 422]],
] as const)('%s', async (_, answers, told) => expect(await press([...answers])).toEqual(told));
