import { BodyText, BottomModal, MyButton, Notice } from '@/components';
import { DOCUMENTS_PAGE } from '@/constants/config';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';

/** Leads customers who can't send documents from the app to the bank's form in the browser. */
export const WebFormDocumentationModal = (sheet: {
  visible: boolean;
  onClose: () => void;
  onGone: () => void;
}) => (
  <BottomModal showGreyHeader {...sheet}>
    <Notice title={getText('dia.webForm')}>
      <BodyText text={getText('dolarMep.sendDoc.description')} />
      <MyButton
        label={getText('dia.status.button.label')}
        onPressButton={() => void openUrl(DOCUMENTS_PAGE)}
      />
    </Notice>
  </BottomModal>
);
