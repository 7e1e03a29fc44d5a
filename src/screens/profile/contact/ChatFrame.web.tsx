import type { CSSProperties } from 'react';

import { CHAT_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';

/** Under the rules of the app's own page no widget starts, so the service's page stands here, shut off from the app. */
export const ChatFrame = () => (
  <iframe
    title={getText('help.contactUs.chat')}
    src={CHAT_URL}
    sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
    style={frame}
  />
);

const frame: CSSProperties = { flex: 1, width: '100%', border: 0 };
