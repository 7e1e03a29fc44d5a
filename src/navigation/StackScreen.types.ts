import type { CompositeNavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParams } from './RootStackParams';

/** The parameters of a screen whose header shows this title. */
export type Titled = { title?: string };

/** The `navigation` of a feature's screen, which can open every screen of its stack and every other feature. */
export type StackNavigation<
  Params extends ParamListBase,
  Name extends keyof Params & string = keyof Params & string,
> = CompositeNavigationProp<
  NativeStackNavigationProp<Params, Name>,
  NativeStackNavigationProp<RootStackParams>
>;

export type StackScreenProps<Params extends ParamListBase, Name extends keyof Params & string> = {
  navigation: StackNavigation<Params, Name>;
  route: RouteProp<Params, Name>;
};
