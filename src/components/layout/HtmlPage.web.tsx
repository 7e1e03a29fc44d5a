import type { CSSProperties } from 'react';

import type { HtmlPageProps } from './HtmlPage.types';

/** A legal text as the bank laid it out, in a sandboxed frame that can only open links, in new tabs. */
export const HtmlPage = ({ html, title }: HtmlPageProps) => (
  <iframe
    title={title}
    sandbox="allow-popups allow-popups-to-escape-sandbox"
    srcDoc={`${html}<base target="_blank">`}
    style={frame}
  />
);

const frame: CSSProperties = { flex: 1, width: '100%', border: 0 };
