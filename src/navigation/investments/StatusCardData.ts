import type { EnumMessage } from '@/constants/EnumMessage';

/** The texts, link and button of a status card. */
export type StatusCardData = {
  title: string;
  body: string;
  moreInfo?: { label: string; url: string };
  button?: { label: string; onPress?: () => void };
};

export type DocumentationStatusMessage = { data: StatusCardData; type: EnumMessage };

/** The card that says why the customer can't invest. At most one of the three variants is visible. */
export type MepStatusCard = {
  warningVisible?: boolean;
  errorVisible?: boolean;
  doneVisible?: boolean;
  data?: StatusCardData;
};
