import type { EnumMessage } from '@/constants/EnumMessage';

/** What a status card tells the customer, and where it leads. */
export type StatusCardData = {
  title: string;
  body: string;
  moreInfo?: { label: string; url: string };
  button?: { label: string; onPress?: () => void };
};

export type DocumentationStatusMessage = { data: StatusCardData; type: EnumMessage };

/** At most one of the three is drawn. */
export type MepStatusCard = {
  warningVisible?: boolean;
  errorVisible?: boolean;
  doneVisible?: boolean;
  data?: StatusCardData;
};
