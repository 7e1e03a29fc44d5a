import type { TextRun } from '@/components/texts/TextRun';

type NoteBlock = {
  /** Its place in the text. */
  at: number;
  heading: 'large' | 'small' | undefined;
  runs: TextRun[];
};

/** Stars around words, one for italics, two for bold, three for both; or a link to a web page. */
const MARKED = /(\*{1,3})(.+?)\1|\[([^\]]+)\]\((https?:\/\/[^)\s]+)\)/gs;

const HEADINGS: Record<string, NoteBlock['heading']> = { '##': 'large', '###': 'small' };

function readRuns(text: string): TextRun[] {
  const runs: TextRun[] = [];
  let end = 0;
  const addPlain = (until: number) => {
    if (until > end) runs.push({ at: end, text: text.slice(end, until) });
  };
  for (const match of text.matchAll(MARKED)) {
    const [whole, { length: stars } = '', words = '', linked = '', href] = match;
    addPlain(match.index);
    runs.push({
      at: match.index,
      text: words || linked,
      ...(stars > 1 && { bold: true }),
      ...(stars % 2 === 1 && { italic: true }),
      ...(href && { href }),
    });
    end = match.index + whole.length;
  }
  addPlain(text.length);
  return runs;
}

/** The paragraphs and headings of a note. */
export const readMarkdown = (content: string): NoteBlock[] =>
  content.split(/\n{2,}/).map((block, at) => {
    const [, marks = '', heading] = /^(#{2,3}) +(.+)$/.exec(block) ?? [];
    return { at, heading: HEADINGS[marks], runs: readRuns(heading ?? block) };
  });
