import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';

export type AdiStackParams = {
  AdiMainScreen: Titled | undefined;
  AdiHelpAverageBalanceScreen: Titled | undefined;
};

export type AdiScreenProps<Name extends keyof AdiStackParams> = StackScreenProps<AdiStackParams, Name>;
