import { BottomModal, Notice } from '@/components';
import SessionStore from '@/store/SessionStore';

/** Parses the bank's text about the documents. Returns an empty object if it is missing or invalid. */
function readNotice(): { title?: string; body?: string } {
  try {
    return JSON.parse(SessionStore.help.docInApp?.requiredDocText ?? '') ?? {};
  } catch {
    return {};
  }
}

/** Says which documents to have at hand. */
export function RequiredDocumentsModal(sheet: { visible: boolean; onClose: () => void }) {
  const { title, body } = readNotice();
  return (
    <BottomModal showGreyHeader {...sheet}>
      <Notice title={title} text={body} />
    </BottomModal>
  );
}
