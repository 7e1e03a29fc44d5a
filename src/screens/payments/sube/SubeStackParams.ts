import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';

export type SubeStackParams = {
  SubeScreen: Titled | undefined;
  NewSubeScreen: Titled | undefined;
  /** `subeNumberTmp`: the digits of a card that the bank has validated. */
  NewSubeScreen2: Titled & { subeNumberTmp: string };
  EditSubeScreen: Titled | undefined;
  SubeMap: Titled | undefined;
  DoneScreen: DoneScreenParams | undefined;
};

type Route = keyof SubeStackParams;

export type SubeNavigation<Name extends Route = Route> = StackNavigation<SubeStackParams, Name>;

export type SubeScreenProps<Name extends Route> = StackScreenProps<SubeStackParams, Name>;
