import { PDFDocument, type PDFFont, type PDFPage, rgb, StandardFonts } from 'pdf-lib';

export type DocumentText = {
  title: string;
  /** Label and value, one line each. */
  rows?: [label: string, value: string][];
  /** The lines of an account statement, its headings first. */
  table?: [date: string, text: string, amount: string, balance: string][];
  paragraphs?: string[];
};

const PAGE: [number, number] = [595, 842];
const MARGIN = 56;
const WIDTH = PAGE[0] - 2 * MARGIN;
const LINE = 16;
const BLUE = rgb(0.26, 0.38, 1);
const INK = rgb(0.13, 0.15, 0.2);
const GREY = rgb(0.45, 0.48, 0.55);

/** Creates a PDF in Base64, for instance of a receipt, a statement or a contract. */
export async function documentOf({
  title,
  rows = [],
  table = [],
  paragraphs = [],
}: DocumentText): Promise<string> {
  const pdf = await PDFDocument.create();
  pdf.setTitle(title);
  const regular = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);
  let page: PDFPage = pdf.addPage(PAGE);
  let y = PAGE[1] - MARGIN;

  const makeRoom = (height: number) => {
    if (y >= MARGIN + height) return;
    page = pdf.addPage(PAGE);
    y = PAGE[1] - MARGIN;
  };
  const write = (
    text: string,
    { size = 11, font = regular, color = INK, x = MARGIN, width = WIDTH, gap = 6 } = {},
  ) => {
    for (const line of linesOf(text, font, size, width)) {
      makeRoom(size);
      y -= size * 1.4;
      page.drawText(line, { x, y, size, font, color });
    }
    y -= gap;
  };

  write('Lumo', { size: 26, font: bold, color: BLUE, gap: 14 });
  write(title, { size: 16, font: bold, gap: 16 });
  for (const [label, value] of rows) {
    write(label, { size: 9, color: GREY, gap: 0 });
    write(value, { size: 12, gap: 10 });
  }
  for (const [date, text, amount, balance] of table) {
    makeRoom(10);
    y -= LINE;
    const put = (cell: string, x: number, width: number, isRight = false) => {
      const [drawn = ''] = linesOf(cell, regular, 9, width);
      const left = isRight ? x + width - regular.widthOfTextAtSize(drawn, 9) : x;
      page.drawText(drawn, { x: left, y, size: 9, font: regular, color: INK });
    };
    put(date, MARGIN, 60);
    put(text, MARGIN + 60, 240);
    put(amount, MARGIN + 300, 88, true);
    put(balance, MARGIN + 388, WIDTH - 388, true);
  }
  y -= 10;
  for (const paragraph of paragraphs) write(paragraph, { gap: 10 });
  return pdf.saveAsBase64();
}

/** Breaks a text into lines. Replaces characters that the font lacks, since some texts come from the app. */
function linesOf(text: unknown, font: PDFFont, size: number, width: number) {
  const known = new Set(font.getCharacterSet());
  const drawable = [...String(text)].map((letter) =>
    known.has(letter.codePointAt(0) ?? 0) || letter === '\n' ? letter : '?',
  );
  return drawable
    .join('')
    .split('\n')
    .flatMap((paragraph) => {
      const lines: string[] = [];
      let line = '';
      for (const word of paragraph.split(' ')) {
        const longer = line ? `${line} ${word}` : word;
        if (line && font.widthOfTextAtSize(longer, size) > width) {
          lines.push(line);
          line = word;
        } else line = longer;
      }
      return [...lines, line];
    });
}
