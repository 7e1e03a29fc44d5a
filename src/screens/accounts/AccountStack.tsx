import { AppPicture, Touchable } from '@/components';
import { accountLook } from '@/components/accounts/accountLook';
import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen, type HeaderNavigation } from '@/navigation/HeaderOptions';
import { Colors } from '@/theme/Colors';

import { AccountScreen } from './AccountScreen';
import type { AccountStackParams } from './HomeStackParams';
import { MovementsFilterScreen } from './movements/MovementsFilterScreen';

const Stack = createStack<AccountStackParams>();

type MovementsRoute = { params: AccountStackParams['MovementsFilterScreen'] };

function movementsHeader({ navigation, route }: { navigation: HeaderNavigation; route: MovementsRoute }) {
  const { account, onPressFilter } = route.params;
  return {
    ...blueScreen({ route: { params: { title: accountLook(account.currency).title } }, navigation }),
    headerRight: () => (
      <Touchable
        accessibilityLabel={getText('filters.filter')}
        onPress={onPressFilter}
        style={{ padding: 12 }}
      >
        <AppPicture name="filter" size={24} tintColor={Colors.white} />
      </Touchable>
    ),
  };
}

export function AccountStack() {
  return (
    <Stack.Navigator screenOptions={{ animation: 'fade', gestureEnabled: false }}>
      <Stack.Screen name="Account" component={AccountScreen} options={{ headerShown: false }} />
      <Stack.Screen
        name="MovementsFilterScreen"
        component={MovementsFilterScreen}
        options={movementsHeader}
      />
    </Stack.Navigator>
  );
}
