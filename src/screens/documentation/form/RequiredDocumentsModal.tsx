import { BottomModal, Notice } from '@/components';
import SessionStore from '@/store/SessionStore';

/** The bank's own words; none when it sent none that can be read. */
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
