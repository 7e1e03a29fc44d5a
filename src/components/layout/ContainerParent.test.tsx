import { screen } from '@testing-library/react-native';
import { StatusBar, StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ModalBase } from '@/components/modals/ModalBase';
import { noop } from '@/utils/noop';
import { renderScreen } from '@/utils/testing/renderScreen';

import { ContainerParent } from './ContainerParent';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context/jest/mock').default,
  useSafeAreaInsets: () => ({ top: 40, bottom: 24, left: 0, right: 0 }),
}));

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test('the content keeps clear of the phone’s status and navigation bars', async () => {
  await renderScreen(() => (
    <>
      <ContainerParent testID="plain" />
      <ContainerParent testID="top" withPaddingTop withPaddingBottom={false} />
      <ContainerParent testID="own" style={{ margin: 1 }} />
    </>
  ));
  expect(styleOf('plain')).toMatchObject({ flex: 1, paddingTop: 0, paddingBottom: 24 });
  expect(styleOf('top')).toMatchObject({ paddingTop: 40, paddingBottom: 0 });
  expect(styleOf('own')).toEqual({ margin: 1 });
});

const page = (loading: boolean) => () => (
  <ContainerParent loading={loading}>
    <MyButton label="Pagar" />
  </ContainerParent>
);

test('the content cannot be pressed while loading', async () => {
  await renderScreen(page(false));
  expect(screen.queryByTestId('ContainerParent.loader')).toBeNull();
  expect(screen.getByRole('button', { name: 'Pagar' })).toBeVisible();

  await renderScreen(page(true));
  expect(screen.getByTestId('ContainerParent.loader')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Pagar' })).toBeNull();
});

test('a white page without a header gets dark signs in the status bar, also as a modal', async () => {
  const look = jest.spyOn(StatusBar.prototype, 'componentDidMount');
  await renderScreen(() => (
    <ModalBase visible onClose={noop}>
      <ContainerParent withPaddingTop />
    </ModalBase>
  ));
  expect(look.mock.contexts.map(({ props }) => props.barStyle)).toEqual(['dark-content']);
});
