import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { RootStackParams } from '@/navigation/RootStackParams';

/** A screen whose header shows this title. */
type Titled = { title?: string };

export type SubeStackParams = {
  SubeScreen: Titled | undefined;
  NewSubeScreen: Titled | undefined;
  /** The digits of a card that the bank knows. */
  NewSubeScreen2: Titled & { subeNumberTmp: string };
  EditSubeScreen: Titled | undefined;
  SubeMap: Titled | undefined;
  DoneScreen: DoneScreenParams | undefined;
};

type Route = keyof SubeStackParams;

export type SubeNavigation<Name extends Route = Route> = CompositeNavigationProp<
  NativeStackNavigationProp<SubeStackParams, Name>,
  NativeStackNavigationProp<RootStackParams>
>;

export type SubeScreenProps<Name extends Route> = {
  navigation: SubeNavigation<Name>;
  route: RouteProp<SubeStackParams, Name>;
};
