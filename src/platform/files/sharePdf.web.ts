import { screenPdf } from '@/platform/files/screenPdf';
import { toFileName } from '@/utils/text';

/** A browser has no share sheet for files everywhere: it saves the PDF. */
export async function sharePdf(title: string): Promise<void> {
  const address = URL.createObjectURL(new Blob([await screenPdf()], { type: 'application/pdf' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = `${toFileName(title)}.pdf`;
  link.click();
  // Some browsers read it only after the click has been handled.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}
