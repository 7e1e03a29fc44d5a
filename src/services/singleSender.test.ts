import { ServiceError } from './http/ServiceError';
import { singleSender } from './singleSender';

let orders = 0;

/** Orders the same once per answer, each time on a new page, and tells what was said. */
async function press(answers: (number | undefined | 'yes')[]) {
  orders += 1;
  const page = (answer: (typeof answers)[number]) =>
    singleSender({
      about: `card ${orders}`,
      async send() {
        if (answer !== 'yes') throw new ServiceError(answer);
      },
      isRepeated: ({ status }) => status === 422,
    });
  const told: unknown[] = [];
  for (const answer of answers)
    told.push(
      await page(answer)(undefined).then(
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
