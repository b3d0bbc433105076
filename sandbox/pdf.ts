/** Writes plain documents as PDF: a title over headed blocks of text and of labelled values. */

export type PdfBlock = { heading?: string; text?: string; rows?: [label: string, value: string][] };

/**
 * An A4 page in points. PDF measures from the bottom left corner, so `y` shrinks as the text goes
 * down.
 */
const [WIDTH, HEIGHT, MARGIN] = [595, 842, 56];
const INK = '0.07 0.25 0.33 rg';
const BAND = '0 0.34 0.46 rg';

// The signs of the standard fonts beyond Latin-1, and close relatives of some they lack.
const signs: Record<string, string> = { '’': '\x92', '‘': '\x91', '“': '\x93', '”': '\x94', '–': '\x96', '—': '\x97' };

/**
 * The order matters: typographic signs get their one-byte codes first, or the next step would turn
 * them into question marks. Backslashes and brackets are escaped because brackets enclose a text
 * in PDF.
 */
const written = (text: string) =>
  text
    .replace(/[‘’“”–—]/g, (sign) => signs[sign] ?? '')
    .replace(/[^\x20-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&');

/** Roughly a character's width in Helvetica, as a part of the type size. */
const charWidth = (char: string) => {
  if (/[iljtfr.,:;'|!()\s-]/.test(char)) return 0.3;
  return /[mwMW@%]/.test(char) ? 0.88 : /[A-Z]/.test(char) ? 0.7 : 0.56;
};
const widthOf = (text: string, size: number) => [...text].reduce((sum, char) => sum + charWidth(char), 0) * size;

/**
 * Breaks at blanks only; a word wider than the line gets a line of its own and runs over. An empty
 * paragraph stays as an empty line.
 */
function wrap(text: string, size: number, width: number) {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    let line = '';
    for (const word of paragraph.split(' ')) {
      const longer = line ? `${line} ${word}` : word;
      if (line && widthOf(longer, size) > width) {
        lines.push(line);
        line = word;
      } else line = longer;
    }
    lines.push(line);
  }
  return lines;
}

function draw(title: string, blocks: PdfBlock[]) {
  const pages: string[] = [];
  let y = 0;
  const put = (line: string) => {
    pages[pages.length - 1] += `${line}\n`;
  };
  const newPage = () => {
    pages.push('');
    y = HEIGHT - MARGIN;
  };
  const write = (text: string, x: number, size: number, font: 'F1' | 'F2', colour = INK) =>
    put(`BT ${colour} /${font} ${size} Tf ${x} ${y} Td (${written(text)}) Tj ET`);
  /** `kept` is what must still fit below. */
  const goDown = (room: number, kept = 0) => {
    if (y - room - kept < MARGIN) newPage();
    y -= room;
  };

  newPage();
  const heading = wrap(title, 24, WIDTH - 2 * MARGIN);
  // A title of one line makes a band 86 high; each further line adds 30.
  const band = 56 + heading.length * 30;
  put(`${BAND} 0 ${HEIGHT - band} ${WIDTH} ${band} re f`);
  y = HEIGHT - 22;
  for (const line of heading) {
    y -= 30;
    write(line, MARGIN, 24, 'F2', '1 g');
  }
  y = HEIGHT - band - 12;
  for (const block of blocks) {
    if (block.heading) {
      // Below the heading come 4 points and then 17 for a line of text or 20 for a row. The 24
      // kept free cover either, so a heading is never left alone at the foot of a page.
      goDown(34, 24);
      write(block.heading, MARGIN, 14, 'F2');
      y -= 4;
    }
    for (const line of block.text ? wrap(block.text, 11, WIDTH - 2 * MARGIN) : []) {
      goDown(17);
      write(line, MARGIN, 11, 'F1');
    }
    for (const [label, value] of block.rows ?? []) {
      // Values have their own column 200 points in, and the label stands beside the first line
      // only.
      const lines = wrap(value, 11, WIDTH - 2 * MARGIN - 200);
      for (const [at, line] of lines.entries()) {
        goDown(at ? 15 : 20);
        if (!at) write(label, MARGIN, 11, 'F2');
        write(line, MARGIN + 200, 11, 'F1');
      }
    }
  }
  return pages;
}

export function pdf(title: string, blocks: PdfBlock[]) {
  const pages = draw(title, blocks);
  const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  // Objects 1 to 4 are the catalogue, the page list and the fonts. Each page then takes two
  // numbers: 5 and 6 for the first, 7 and 8 for the second.
  const numbers = pages.map((_, at) => 5 + 2 * at);
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${numbers.map((number) => `${number} 0 R`).join(' ')}]>>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((content, at) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${WIDTH} ${HEIGHT}]/Resources<</Font<</F1 3 0 R/F2 4 0 R>>>>/Contents ${6 + 2 * at} 0 R>>`,
      `<</Length ${content.length}>>stream\n${content}endstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    // The table at the end needs each object's offset in bytes. Counting characters works because
    // `written` leaves none above 255 and latin1 stores each as one byte; another encoding would
    // break the offsets and `Length`.
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  // Every entry must be exactly 20 bytes, hence the padding and the blank before the line break.
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return new Uint8Array(Buffer.from(file + end, 'latin1'));
}
