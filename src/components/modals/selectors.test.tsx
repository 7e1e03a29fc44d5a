import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { ListModal } from './ListModal';
import { SearchableListModal } from './SearchableListModal';
import { type SelectorHandle, SelectorModal } from './SelectorModal';

require('@shopify/flash-list/jestSetup');

const names = ['José', 'Ana', 'Luz', 'Iván', 'Sofía', 'Tomás', 'Mía', 'Bruno', 'Inés', 'Raúl', 'Zoe', 'Noé'];

describe('SelectorModal', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

  async function open() {
    const selector = createRef<SelectorHandle>();
    const outcomes: string[] = [];
    await render(<SelectorModal ref={selector} selectorHeader />);
    const ask = (who: string, ...titles: string[]) =>
      act(() => {
        selector.current
          ?.select(
            who,
            titles.map((title) => ({ title })),
          )
          .then(({ title }) => outcomes.push(`${who}: ${title}`))
          .catch(() => outcomes.push(`${who}: nothing`));
      });
    return { ask, outcomes };
  }

  test('a second question cancels the first one and gets the choice', async () => {
    const { ask, outcomes } = await open();
    await ask('cuenta', 'Pesos', 'Dólares');
    await ask('acción', 'Editar', 'Borrar');
    await fireEvent.press(screen.getByText('Borrar'));
    await pass(500);
    expect(outcomes).toEqual(['cuenta: nothing', 'acción: Borrar']);
  });

  test('a choice is kept when the next question comes while the sheet closes', async () => {
    const { ask, outcomes } = await open();
    await ask('cuenta', 'Pesos');
    await fireEvent.press(screen.getByText('Pesos'));
    await ask('acción', 'Editar');
    expect(outcomes).toEqual(['cuenta: Pesos']);
    await fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
    await pass(500);
    expect(outcomes).toEqual(['cuenta: Pesos', 'acción: nothing']);
  });
});

test('searches in long lists ignore accents and capitals', async () => {
  await render(
    <ListModal
      visible
      data={names}
      itemTitle={(name) => name}
      itemSubtitle={() => ''}
      handleSelection={jest.fn()}
      handleCancel={jest.fn()}
    />,
  );
  await fireEvent.changeText(screen.getByLabelText('Buscar'), 'JOSE ');
  expect(screen.getByText('José')).toBeVisible();
  expect(screen.queryByText('Ana')).toBeNull();

  const data = names.map((description, id) => ({ id, description }));
  await screen.rerender(
    <SearchableListModal
      visible
      data={data}
      modalTitle="Nombre"
      handleSelection={jest.fn()}
      handleCancel={jest.fn()}
    />,
  );
  const search = screen.getByPlaceholderText('Buscá tu nombre');
  for (const typed of ['jose', 'JOSÉ ']) {
    await fireEvent.changeText(search, typed);
    expect(screen.getByText('José')).toBeVisible();
    expect(screen.queryByText('Ana')).toBeNull();
  }
  await fireEvent.changeText(search, 'josefa');
  expect(screen.getByText('No se encontró información disponible')).toBeVisible();
});
