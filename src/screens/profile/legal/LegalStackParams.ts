import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParams } from '@/navigation/RootStackParams';

import type { LegalDocument } from './LegalDocument';

export type LegalStackParams = {
  /** With a `type`, the documents of that kind open at once. */
  LegalScreen: { title: string; type?: string | undefined };
  LegalPDFViewerScreen: {
    title: string;
    templates: readonly LegalDocument[];
    /** They lie in the customer's digital folder. */
    isDigital: boolean;
  };
  DepositGuarantee: { title?: string } | undefined;
};

type Route = keyof LegalStackParams;

export type LegalScreenProps<Name extends Route> = {
  navigation: CompositeNavigationProp<
    NativeStackNavigationProp<LegalStackParams, Name>,
    NativeStackNavigationProp<RootStackParams>
  >;
  route: RouteProp<LegalStackParams, Name>;
};
