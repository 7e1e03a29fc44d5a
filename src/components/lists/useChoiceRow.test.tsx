import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, ScrollView } from 'react-native';

import { useChoiceRow } from './useChoiceRow';

const onChoose = jest.fn();

function Row() {
  const { row, option } = useChoiceRow({ step: 300, count: 3, chosen: 0, onChoose });
  return (
    <ScrollView {...row} horizontal testID="row">
      {[0, 1, 2].map((index) => (
        <Pressable key={index} {...option(index)} testID={`option ${index}`} />
      ))}
    </ScrollView>
  );
}

test('a finger or a press chooses an option, but a screen reader that scrolls on doesn’t', async () => {
  await render(<Row />);
  const row = screen.getByTestId('row');
  const move = (event: string, x = 0) =>
    fireEvent(row, event, { nativeEvent: { contentOffset: { x, y: 0 } } });

  await move('scroll', 300);
  expect(onChoose).not.toHaveBeenCalled();

  await move('scrollBeginDrag');
  await move('scroll', 280);
  expect(onChoose).toHaveBeenLastCalledWith(1);
  await move('momentumScrollEnd', 600);
  expect(onChoose).toHaveBeenLastCalledWith(2);

  onChoose.mockClear();
  await move('scroll', 300);
  expect(onChoose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('option 2'));
  await move('scroll', 300);
  expect(onChoose.mock.calls).toEqual([[2]]);
});
