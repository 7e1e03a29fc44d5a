import { changeSender } from './changeSender';
import { ServiceError } from './http/ServiceError';

test('when the answer to a change gets lost, the bank’s data shows whether it was made, even if late', async () => {
  jest.useFakeTimers();
  const saved = ['Abril'];
  const save = changeSender({
    async send(name: string) {
      if (saved.includes(name) || name === 'refused') throw new ServiceError(409, 'KNOWN');
      if (name !== 'nobody') setTimeout(() => saved.push(name), 5000);
      throw new ServiceError(0);
    },
    isDone: async (name) => saved.includes(name),
  });
  const told = async (name: string) => {
    const answer = save(name).then(
      () => 'done',
      ({ code }: ServiceError) => code,
    );
    await jest.runAllTimersAsync();
    return answer;
  };
  expect(await told('Abril')).toBe('KNOWN'); // a refusal is reported as it is
  expect(await told('Tomás')).toBe('done');
  expect(await told('nobody')).toBe('LOST_ANSWER');
  expect(await told('Tomás')).toBe('done'); // what was unsure may be known by now
  const onRefused = jest.fn();
  save('refused').catch(onRefused);
  await jest.advanceTimersByTimeAsync(0);
  expect(onRefused).toHaveBeenCalled(); // at once, though an earlier answer got lost
  jest.useRealTimers();
});
