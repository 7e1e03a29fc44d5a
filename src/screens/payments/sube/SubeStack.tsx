import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { AppPicture, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import { blueScreen, type StackScreenArgs } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
import { Colors } from '@/theme/Colors';

import { EditSubeScreen } from './cards/EditSubeScreen';
import { NewSubeScreen } from './cards/NewSubeScreen';
import { NewSubeScreen2 } from './cards/NewSubeScreen2';
import { SubeScreen } from './home/SubeScreen';
import { SubeMap } from './SubeMap';
import type { SubeStackParams } from './SubeStackParams';

const Stack = createStack<SubeStackParams>();

const headerTitle = getText('sube.headerTitle');

/** A header with a pencil that opens the list of saved cards. */
const homeHeader = ({ route, navigation }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...blueScreen({ route, navigation }),
  headerRight: () => (
    <Touchable
      accessibilityLabel={getText('sube.editCardSube')}
      onPress={() => navigation.navigate('EditSubeScreen')}
      style={{ padding: 12 }}
    >
      <AppPicture name="didi_edit" tintColor={Colors.white} />
    </Touchable>
  ),
});

/** The pages to load cards for public transport. */
export default function SubeStack() {
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen
        name="SubeScreen"
        component={SubeScreen}
        options={homeHeader}
        initialParams={{ title: getText('sube.screenTitle') }}
      />
      <Stack.Screen {...titledScreen({ NewSubeScreen }, headerTitle)} />
      <Stack.Screen {...titledScreen({ NewSubeScreen2 }, headerTitle)} />
      <Stack.Screen {...titledScreen({ EditSubeScreen }, getText('sube.editCardSube'))} />
      <Stack.Screen {...titledScreen({ SubeMap }, getText('sube.terminal'))} />
      <Stack.Screen name="DoneScreen" component={DoneScreen} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
