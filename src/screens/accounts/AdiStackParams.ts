import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type AdiStackParams = {
  AdiMainScreen: { title?: string } | undefined;
  AdiHelpAverageBalanceScreen: { title?: string } | undefined;
};

export type AdiScreenProps<Name extends keyof AdiStackParams> = NativeStackScreenProps<AdiStackParams, Name>;
