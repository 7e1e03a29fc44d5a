import { BottomModal, Notice } from '@/components';
import { useHelp } from '@/store/useHelp';
import { parseTyped } from '@/utils/parseTyped';

/** Parses the bank's text about the documents. Returns an empty object if it is missing or invalid. */
function readNotice(text = ''): { title?: string; body?: string } {
  try {
    return parseTyped(text) ?? {};
  } catch {
    return {};
  }
}

/** Says which documents to have at hand. */
export function RequiredDocumentsModal(sheet: { visible: boolean; onClose: () => void }) {
  const { title, body } = readNotice(useHelp().docInApp?.requiredDocText);
  return (
    <BottomModal showGreyHeader {...sheet}>
      <Notice title={title} text={body} />
    </BottomModal>
  );
}
