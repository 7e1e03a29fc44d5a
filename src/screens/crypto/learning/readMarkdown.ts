import type { TextRun } from '@/components/texts/TextRun';

type NoteBlock = {
  /** The block's position in the text, counted from 0. */
  at: number;
  heading: 'large' | 'small' | undefined;
  runs: TextRun[];
};

/** Matches words between stars (one for italics, two for bold, three for both) and links to web pages. */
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

/** Splits a note into its paragraphs and headings. */
export const readMarkdown = (content: string): NoteBlock[] =>
  content.split(/\n{2,}/).map((block, at) => {
    const [, marks = '', heading] = /^(#{2,3}) +(.+)$/.exec(block) ?? [];
    return { at, heading: HEADINGS[marks], runs: readRuns(heading ?? block) };
  });
