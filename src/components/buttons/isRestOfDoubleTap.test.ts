import type { GestureResponderEvent } from 'react-native';

import { isRestOfDoubleTap } from './isRestOfDoubleTap';

let now = 0;
beforeEach(() => {
  now += 10_000;
});

function tap(currentTarget: string, [pageX, pageY]: readonly number[] = [200, 780]) {
  return isRestOfDoubleTap({
    currentTarget,
    nativeEvent: { pageX, pageY, timestamp: now },
  } as unknown as GestureResponderEvent);
}

test.each([
  ['a fast second tap on a button that has just appeared is ignored', 200, 'Confirmar', undefined, true],
  ['a fast second tap on the same button counts', 200, 'Continuar', undefined, false],
  ['a fast tap on a button somewhere else counts', 200, 'Confirmar', [40, 780], false],
  ['a tap 600 ms later counts', 600, 'Confirmar', undefined, false],
  ['a press by keyboard counts', 200, 'Confirmar', [0, 0], false],
])('after a tap on "Continuar", %s', (_, apart, target, place, expected) => {
  expect(tap('Continuar')).toBe(false);
  now += apart;
  expect(tap(target, place)).toBe(expected);
});

test('repeated fast taps never press a button that has come under the finger', () => {
  tap('Continuar');
  for (let taps = 0; taps < 4; taps += 1) {
    now += 300;
    expect(tap('Confirmar')).toBe(true);
  }
});
