import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { Pressable, Text } from 'react-native';

import { FlowTypes } from '@/constants/FlowTypes';
import { type FlowStatusResult, FlowStatusService } from '@/services/FlowStatusService';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { navigationRef } from '@/utils/navigationRef';

import { FlowStatusContextProvider } from './FlowStatusContextProvider';

const bank = jest.spyOn(FlowStatusService, 'isFlowEnabled');
const ran: string[] = [];
let loading = false;

function Buy() {
  const { checkFlowStatusAndExecute, flowStatusLoading } = use(FlowStatusContext);
  loading = flowStatusLoading;
  const say = (what: string) => () => ran.push(`${what}, ${loading ? 'loading' : 'ready'}`);
  return (
    <Pressable
      onPress={() => void checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_BUY, say('buy'), say('stay'))}
    >
      <Text>Comprar</Text>
    </Pressable>
  );
}

beforeEach(async () => {
  ran.length = 0;
  await render(
    <FlowStatusContextProvider>
      <Buy />
    </FlowStatusContextProvider>,
  );
});

/** Presses the button, and returns a function that lets the bank answer. */
async function press(times = 1) {
  const answers: ((status: FlowStatusResult) => void)[] = [];
  bank.mockImplementation(() => new Promise((answer) => answers.push(answer)));
  for (let time = 0; time < times; time++) await fireEvent.press(screen.getByText('Comprar'));
  return async (status: FlowStatusResult) => {
    for (const answer of answers) await act(async () => answer(status));
  };
}

test('the action waits until the loader is gone, and runs once for two taps', async () => {
  const answer = await press(2);
  expect([loading, ran]).toEqual([true, []]);
  await answer({ flowStatusType: 'ENABLED' });
  expect([loading, ran]).toEqual([false, ['buy, ready']]);
  expect(screen.queryByText('No podés operar en este momento')).toBeNull();
});

test('the action also runs when the answer arrives before the loader has shown', async () => {
  bank.mockResolvedValue({ flowStatusType: 'ENABLED' });
  await fireEvent.press(screen.getByText('Comprar'));
  expect([loading, ran]).toEqual([false, ['buy, ready']]);
});

test('a feature that is off says why until the notice is closed', async () => {
  const answer = await press();
  await answer({ flowStatusType: 'DISABLED', description: 'Volvemos a las 8' });
  expect(ran).toEqual(['stay, ready']);
  expect(screen.getByText('No podés operar en este momento')).toBeVisible();
  expect(screen.getByText('Volvemos a las 8')).toBeVisible();
  await userEvent.press(screen.getByRole('button', { name: 'Aceptar' }));
  await waitFor(() => expect(screen.queryByText('Volvemos a las 8')).toBeNull());
});

test('nothing happens when the customer has left the page before the answer', async () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const page = jest.spyOn(navigationRef, 'getCurrentRoute');
  for (const status of ['ENABLED', 'DISABLED'] as const) {
    page.mockReturnValue({ key: 'amount', name: 'Amount' });
    const answer = await press();
    page.mockReturnValue({ key: 'home', name: 'Home' });
    await answer({ flowStatusType: status, description: 'Volvemos a las 8' });
  }
  expect([loading, ran]).toEqual([false, []]);
  expect(screen.queryByText('Volvemos a las 8')).toBeNull();
});
