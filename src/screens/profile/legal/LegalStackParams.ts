import type { StackScreenProps } from '@/navigation/StackScreen.types';

import type { LegalDocument } from './LegalDocument';

export type LegalStackParams = {
  /** With a `type`, the documents of that kind open at once. */
  LegalScreen: { title: string; type?: string | undefined };
  LegalPDFViewerScreen: {
    title: string;
    templates: readonly LegalDocument[];
    /** Whether the documents are in the customer's digital folder. */
    isDigital: boolean;
  };
  DepositGuarantee: { title?: string } | undefined;
};

type Route = keyof LegalStackParams;

export type LegalScreenProps<Name extends Route> = StackScreenProps<LegalStackParams, Name>;
