import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { RootBoundary } from './RootBoundary';

let broken = true;
function Page() {
  if (broken) throw new TypeError('Juan Pérez is not a function');
  return <Text>Ingresar</Text>;
}

test('a fault while drawing ends the session and leaves a way back in', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  startStore();
  SessionStore.user.token = 'live';

  await render(
    <RootBoundary>
      <Page />
    </RootBoundary>,
  );
  expect(SessionStore.user.token).toBe('');
  broken = false;
  await fireEvent.press(screen.getByRole('button', { name: 'Volver a ingresar' }));
  expect(screen.getByText('Ingresar')).toBeVisible();
});
