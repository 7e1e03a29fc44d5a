import { MyButton, NewCenterModal, Notice } from '@/components';
import { CHAT_URL } from '@/constants/config';
import { getText, type TextKey } from '@/i18n/getText';
import { openUrl } from '@/platform/open';

import type { ForgotNotice } from '../forgotFailure';

type Props = { notice: ForgotNotice | undefined; onClose: () => void };
type Content = { title: TextKey; subtitle: TextKey; label: TextKey; onPressButton?: () => void };

const contact = { label: 'forgotPassword.contactUs', onPressButton: () => void openUrl(CHAT_URL) } as const;

const contents: Record<ForgotNotice, Content> = {
  inRevision: {
    title: 'revisionModal.title',
    subtitle: 'revisionModal.subtitle',
    label: 'customErrorScreen.confirm',
  },
  disabled: { title: 'manualDisabledModal.title', subtitle: 'manualDisabledModal.subtitle', ...contact },
  phoneNotUsable: {
    title: 'forgotPassword.thereIsAnError',
    subtitle: 'forgotPassword.communicate',
    ...contact,
  },
};

/** Explains a failure that the customer can't solve alone. */
export function ForgotNoticeModal({ notice, onClose }: Props) {
  const content = notice && contents[notice];
  return (
    <NewCenterModal visible={content !== undefined} onClose={onClose} testID="ForgotNoticeModal">
      {content ? (
        <Notice title={getText(content.title)} text={getText(content.subtitle)}>
          <MyButton label={getText(content.label)} onPressButton={content.onPressButton ?? onClose} />
        </Notice>
      ) : null}
    </NewCenterModal>
  );
}
