/**
 * Builds the bytes of a PDF by hand from a title and its headed texts. The sections are cut into
 * pages, each page becomes a stream of drawing commands, and the numbered objects are joined while
 * their offsets are noted for the table at the end. Lengths and offsets are counted in characters,
 * which is right as long as each character becomes one byte; pdfText keeps the drawn texts to
 * ASCII for that.
 */
export interface PdfDocument {
  title: string;
  /** Short texts by their headings. */
  sections: Record<string, string>;
}

/**
 * Sections stand 96 points apart, with y counted from the foot of the page. The sixth heading lies
 * at 656 - 480 = 176; a seventh would lie at 80 and its text would run into the page number at 44.
 */
const SECTIONS_ON_A_PAGE = 6;

/** A text of a PDF: plain ASCII, and no sign that would end it. */
const pdfText = (text: string) => `(${text.replace(/[^ -~]/g, ' ').replace(/[\\()]/g, '\\$&')})`;

const write = (font: 'Plain' | 'Bold', size: number, y: number, colour: string, text: string) =>
  `BT ${colour} rg /${font} ${size} Tf 48 ${y} Td ${pdfText(text)} Tj ET`;

/**
 * Takes as many characters as fit, up to 59, and ends before a space or at the end of the text.
 * The next line starts at a sign that is no space, so the gap between them is dropped. A single
 * word has to be shorter than a line.
 */
const linesOf = (text: string) => text.match(/\S.{0,58}(?=\s|$)/g) ?? [];

/** In letters that can be read while a phone shows the whole page. */
const drawPage = (title: string, sections: [string, string][], foot: string) =>
  [
    '1 .4 .14 rg 0 772 595 70 re f',
    write('Bold', 28, 797, '1 1 1', 'zelvo'),
    write('Bold', 28, 712, '.08 .24 .55', title),
    ...sections.flatMap(([heading, text], place) => [
      write('Bold', 18, 656 - place * 96, '.16 .16 .16', heading),
      ...linesOf(text).map((line, row) => write('Plain', 17, 630 - place * 96 - row * 23, '.35 .35 .35', line)),
    ]),
    write('Plain', 12, 44, '.42 .42 .42', foot),
  ].join('\n');

/** A small real PDF on the operator's paper. */
export function makePdf({ title, sections }: PdfDocument): Buffer {
  const all = Object.entries(sections);
  const pages = Array.from({ length: Math.ceil(all.length / SECTIONS_ON_A_PAGE) }, (_, index) =>
    all.slice(index * SECTIONS_ON_A_PAGE, (index + 1) * SECTIONS_ON_A_PAGE),
  );
  // Objects 1 to 4 are the catalogue, the page tree and the two fonts. Each page then takes two
  // numbers, its own and that of its content: two pages are 5 and 7, with contents 6 and 8.
  // Another object before the pages would shift all of these.
  const firstPage = 5;
  const kids = pages.map((_, index) => `${firstPage + 2 * index} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${kids}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    ...pages.flatMap((page, index) => {
      const content = drawPage(title, page, `Page ${index + 1} of ${pages.length}`);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> /Contents ${firstPage + 2 * index + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Taken before the object is added, so it points at the object's first byte.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // An entry has to be exactly 20 bytes long, which the space before the line break completes.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // The table starts with the entry for object 0, which every PDF has, hence one more than there
  // are objects.
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  // The file does not hold the table yet, so its length is the very place where the table will
  // begin.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(file + table + trailer, 'latin1');
}
