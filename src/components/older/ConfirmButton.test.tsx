import { fireEvent, render, screen } from '@testing-library/react-native';

import { ConfirmButton } from './ConfirmButton';

const WIDTH = 300;

async function slideTo(share: number, { disabled = false } = {}) {
  const onSlideEnd = jest.fn();
  await render(<ConfirmButton disabled={disabled} onSlideEnd={onSlideEnd} testID="frame" />);
  await fireEvent(screen.getByTestId('frame'), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  const track = screen.getByTestId('SlideButton.buttonSlide');
  const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 10 } });
  await fireEvent(track, 'startShouldSetResponderCapture', at(40));
  const slides = track.props.onMoveShouldSetResponder(at(60));
  if (slides) {
    await fireEvent(track, 'responderMove', at(40 + WIDTH * share));
    await fireEvent(track, 'responderRelease', at(40 + WIDTH * share));
  }
  return onSlideEnd;
}

test.each([
  [0.59, 0],
  [0.61, 1],
  [-0.61, 0],
])('a slide over %d of the width confirms %i times', async (share, times) => {
  expect(await slideTo(share)).toHaveBeenCalledTimes(times);
});

test('a disabled button ignores slides', async () => {
  expect(await slideTo(0.9, { disabled: true })).not.toHaveBeenCalled();
});

test('a screen reader confirms without sliding', async () => {
  const onSlideEnd = jest.fn();
  await render(<ConfirmButton onSlideEnd={onSlideEnd} />);
  const button = screen.getByRole('button', { name: 'Deslizá para confirmar' });
  await fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  expect(onSlideEnd).toHaveBeenCalledTimes(1);
});
