import { useNavigation } from '@react-navigation/native';

import { type EnumProduct, EnumStatus, NEEDS_DOCUMENTS } from '@/constants/EnumDocumentation';
import { EnumMessage } from '@/constants/EnumMessage';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { DocInAppService } from '@/services/DocInAppService';
import type { DocumentationStatus } from '@/services/DocInAppService.types';
import { TooltipService } from '@/services/TooltipService';
import { inTime } from '@/utils/inTime';
import { parseTyped } from '@/utils/parseTyped';

import type { DocumentationStatusMessage } from './StatusCardData';

/** Loads the status of the documents. Throws if the bank doesn't send it, or has no text for it. */
async function readStatus(product: EnumProduct, send: (answer: DocumentationStatus) => void) {
  const answer = await DocInAppService.getDocumentationStatus(product);
  const { docInApp } = await TooltipService.need();
  const { title, body } = parseTyped(String(docInApp?.[answer.status]));
  const canSend = answer.action === NEEDS_DOCUMENTS;
  const button = { label: getText('dia.status.button.label'), onPress: () => send(answer) };
  return {
    data: { title, body, ...(canSend && { button }) },
    type: answer.status === EnumStatus.ENABLED ? EnumMessage.DONE : EnumMessage.WARNING,
  };
}

const unknown = (): DocumentationStatusMessage => ({
  data: { title: getText('dia.status.serviceError.title'), body: getText('dia.status.serviceError.body') },
  type: EnumMessage.ERROR,
});

/** Loads a card with the status of the documents that the bank asks for, and a button to send them. */
export function useGetDocumentationStatus() {
  const navigation = useNavigation();

  const send = ({ formType }: DocumentationStatus) => {
    Analytics.track(Events.DIA.CLICK_SEND_DOCUMENTATION_MEP);
    navigation.navigate('DocInAppStack', {
      screen: 'DIAFormScreen',
      params: { title: getText('dolarMep.investmentAccount'), product: formType },
    });
  };

  return {
    getDocumentationStatus: (product: EnumProduct): Promise<DocumentationStatusMessage> =>
      inTime(() => readStatus(product, send)).catch(unknown),
  };
}
