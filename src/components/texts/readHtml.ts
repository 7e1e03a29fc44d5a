import type { TextRun } from './TextRun';

/** The signs that HTML may write by name, as in "&iquest;". */
const SIGNS: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  iquest: '¿',
  iexcl: '¡',
  laquo: '«',
  raquo: '»',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  ordm: 'º',
  ordf: 'ª',
  deg: '°',
  euro: '€',
  copy: '©',
  reg: '®',
  trade: '™',
};
/** The marks of letters, as in "&oacute;" and "&Ntilde;". */
const MARKS: Record<string, string> = { acute: '\u0301', grave: '\u0300', tilde: '\u0303', uml: '\u0308' };

function characterOf(name: string): string | undefined {
  const mark = MARKS[name.slice(1)];
  return mark ? (name.charAt(0) + mark).normalize('NFC') : SIGNS[name];
}

const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (whole, decimal, hex, name) => {
    if (name) return characterOf(name) ?? whole;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });

const addressIn = (tag: string) => {
  const [, address = ''] = /\shref\s*=\s*["']?([^"'\s>]+)/i.exec(tag) ?? [];
  return /^https?:\/\//i.test(address) ? decode(address) : undefined;
};

/**
 * Returns the paragraphs of a text that the bank wrote in HTML, with bold, italics and links to web pages. All else is
 * dropped, so that nothing of it is ever run or rendered as a page.
 */
export function readHtml(html: string): TextRun[][] {
  const paragraphs: TextRun[][] = [[]];
  const look = { bold: 0, italic: 0 };
  let href: string | undefined;
  const clean = html.replace(/<(script|style)\b[\s\S]*?(<\/\1\s*>|$)|<!--[\s\S]*?(-->|$)/gi, '');

  for (const [at, part] of clean.split(/(<[^>]*>)/).entries()) {
    const [, end, name = ''] = /^<(\/?)\s*([a-z]\w*)/i.exec(part) ?? [];
    const change = end ? -1 : 1;
    if (/^(b|strong)$/i.test(name)) look.bold += change;
    else if (/^(i|em)$/i.test(name)) look.italic += change;
    else if (/^a$/i.test(name)) href = end ? undefined : addressIn(part);
    else if (/^(p|div|li|h\d|br)$/i.test(name)) paragraphs.push([]);
    else if (!name && !part.startsWith('<')) {
      const text = decode(part.replace(/[ \t\r\n]+/g, ' '));
      if (!text) continue;
      paragraphs.at(-1)?.push({
        at,
        text,
        ...(look.bold > 0 && { bold: true }),
        ...(look.italic > 0 && { italic: true }),
        ...(href && { href }),
      });
    }
  }
  return paragraphs.filter((runs) => runs.some(({ text }) => text.trim()));
}
