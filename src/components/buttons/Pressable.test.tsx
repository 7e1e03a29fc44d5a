import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pressable } from './Pressable';

test.each([
  [false, 'expand'],
  [true, 'collapse'],
])('a screen reader’s own command presses what can be expanded, expanded = %s', async (isExpanded, name) => {
  const onPress = jest.fn();
  await render(<Pressable aria-expanded={isExpanded} onPress={onPress} testID="terms" />);
  const button = screen.getByTestId('terms');
  expect(button).toHaveProp('accessibilityActions', [{ name }]);
  await fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: name } });
  expect(onPress).toHaveBeenCalledTimes(1);
});
