const MARKER_LENGTH = 2;

/** The pixels of a JPEG picture, as its frame header tells them. */
function sizeOf(jpeg: Uint8Array): { width: number; height: number } {
  const data = new DataView(jpeg.buffer, jpeg.byteOffset, jpeg.byteLength);
  let at = MARKER_LENGTH;
  while (at + 9 <= jpeg.length) {
    const marker = data.getUint16(at);
    const isFrame = marker >= 0xffc0 && marker <= 0xffcf && ![0xffc4, 0xffc8, 0xffcc].includes(marker);
    if (isFrame) return { height: data.getUint16(at + 5), width: data.getUint16(at + 7) };
    at += MARKER_LENGTH + data.getUint16(at + 2);
  }
  throw new Error('No JPEG picture');
}

/** A PDF of one page that is filled by the picture, at most 900 by 1500 points. PDF carries JPEG as it is. */
export function jpegToPdf(jpeg: Uint8Array): Uint8Array<ArrayBuffer> {
  const { width, height } = sizeOf(jpeg);
  const scale = Math.min(1, 900 / width, 1500 / height);
  const page = `${Math.round(width * scale)} ${Math.round(height * scale)}`;
  const drawing = `q ${page.replace(' ', ' 0 0 ')} 0 0 cm /Picture Do Q`;
  const picture = `/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode`;

  const encoder = new TextEncoder();
  const chunks: Uint8Array[] = [];
  const starts: number[] = [];
  let length = 0;
  const put = (chunk: string | Uint8Array) => {
    const bytes = typeof chunk === 'string' ? encoder.encode(chunk) : chunk;
    chunks.push(bytes);
    length += bytes.length;
  };
  const putObject = (...parts: (string | Uint8Array)[]) => {
    starts.push(length);
    for (const part of [`${starts.length} 0 obj\n`, ...parts, '\nendobj\n']) put(part);
  };

  put('%PDF-1.4\n');
  putObject('<</Type/Catalog/Pages 2 0 R>>');
  putObject('<</Type/Pages/Count 1/Kids[3 0 R]>>');
  putObject(`<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${page}]/Contents 4 0 R/Resources<</XObject<</Picture 5 0 R>>>>>>`);
  putObject(`<</Length ${drawing.length}>>stream\n`, drawing, '\nendstream');
  putObject(`<</Type/XObject/Subtype/Image${picture}/Length ${jpeg.length}>>stream\n`, jpeg, '\nendstream');
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  put(`xref\n0 6\n0000000000 65535 f \n${table}trailer\n<</Size 6/Root 1 0 R>>\nstartxref\n${length}\n%%EOF`);

  const pdf = new Uint8Array(length);
  let at = 0;
  for (const chunk of chunks) {
    pdf.set(chunk, at);
    at += chunk.length;
  }
  return pdf;
}
