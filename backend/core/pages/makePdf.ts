const PAGES = [1, 2, 3];

/** A text of a PDF: plain ASCII, and no sign that would end it. */
const pdfText = (text: string) => `(${text.replace(/[^ -~]/g, ' ').replace(/[\\()]/g, '\\$&')})`;

/** A small real PDF of three pages that says what it stands for. */
export function makePdf(name: string): Buffer {
  const firstPage = 4;
  const kids = PAGES.map((page) => `${firstPage + 2 * (page - 1)} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${PAGES.length} /Kids [${kids}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...PAGES.flatMap((page, index) => {
      const line = (size: number, y: number, text: string) => `BT /F1 ${size} Tf 56 ${y} Td ${pdfText(text)} Tj ET`;
      const content = [
        line(20, 760, name.slice(0, 48)),
        line(12, 730, 'This document stands for the one of the content site.'),
        line(10, 50, `Page ${page} of ${PAGES.length}`),
      ].join('\n');
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R >> >> /Contents ${firstPage + 2 * index + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`;
  return Buffer.from(file + table + trailer, 'latin1');
}
