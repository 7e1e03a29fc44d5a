import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useStore } from '@/store/useStore';

import { renderScreen } from './renderScreen';

function Page() {
  const { params } = useRoute();
  const { goBack } = useNavigation();
  const accounts = useStore((state) => state.app.accounts);
  return <Text onPress={goBack}>{JSON.stringify([params, useIsFocused(), accounts])}</Text>;
}

test('a rendered screen has its route, focus, the store and navigation', async () => {
  const navigation = await renderScreen(Page, { amount: 5 });
  await fireEvent.press(screen.getByText('[{"amount":5},true,[]]'));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
