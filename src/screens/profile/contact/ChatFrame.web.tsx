import type { CSSProperties } from 'react';

import { CHAT_URL } from '@/constants/config';
import { getText } from '@/i18n/getText';

/** The chat's page in a sandboxed frame. The app's `Content-Security-Policy` blocks the widget that phones use. */
export const ChatFrame = () => (
  <iframe
    title={getText('help.contactUs.chat')}
    src={CHAT_URL}
    sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
    style={frame}
  />
);

const frame: CSSProperties = { flex: 1, width: '100%', border: 0 };
