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

const move = (event: string, x = 0) =>
  fireEvent(screen.getByTestId('row'), event, { nativeEvent: { contentOffset: { x, y: 0 } } });

beforeEach(() => onChoose.mockClear());

test('a finger or a press chooses an option, but a screen reader that scrolls on doesn’t', async () => {
  await render(<Row />);
  await move('scroll', 300);
  expect(onChoose).not.toHaveBeenCalled();

  await move('scrollBeginDrag');
  await move('scroll', 280);
  expect(onChoose).toHaveBeenLastCalledWith(1);
  await move('scrollEndDrag', 280);
  await move('momentumScrollEnd', 600);
  expect(onChoose).toHaveBeenLastCalledWith(2);

  onChoose.mockClear();
  await move('scroll', 300);
  expect(onChoose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('option 2'));
  await move('scroll', 300);
  expect(onChoose.mock.calls).toEqual([[2]]);
});

test('a finger that stops the slide to a pressed option chooses where it leaves the row', async () => {
  await render(<Row />);
  await fireEvent.press(screen.getByTestId('option 2'));
  await move('scroll', 200);
  await move('scrollBeginDrag', 200);
  await move('momentumScrollEnd', 200); // the end of the slide
  await move('scroll', 20);
  await move('scrollEndDrag', 20);
  await move('momentumScrollEnd', 0);
  expect(onChoose).toHaveBeenLastCalledWith(0);
});
