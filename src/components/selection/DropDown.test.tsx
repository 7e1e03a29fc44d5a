import { render } from '@testing-library/react-native';

import { TextView } from '@/components/texts/TextView';

import { DropDown } from './DropDown';

test('the parent is told of every change of the visible choice', async () => {
  const onSelectItem = jest.fn();
  const list = (items: string[], selected = 0) => (
    <DropDown
      items={items}
      selected={selected}
      renderItem={(item) => <TextView text={item} />}
      onSelectItem={onSelectItem}
    />
  );
  const { rerender } = await render(list(['a', 'b', 'c'], 2));
  await rerender(list(['a', 'b', 'c'], 1)); // same items, and `selected` only counts initially
  await rerender(list([]));
  await rerender(list(['d', 'e']));
  expect(onSelectItem.mock.calls).toEqual([
    ['c', 2],
    ['d', 0],
  ]);
});
