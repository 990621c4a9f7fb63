import { savePdf, viewPdf } from '@/platform/pdfFile';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { toFileName } from '@/utils/text';

/** Opens a document of the back end, such as a bill, in the phone's own viewer. */
export async function openPdf(address: string, name: string): Promise<void> {
  const file = await withBusy(() => savePdf(address, toFileName(name))).catch(() => undefined);
  if (!file) {
    dialogBoxList('GENERIC_ERROR_DIALOG');
    return;
  }
  // A dialog that led here has done its work. The viewer can't open before it has gone.
  closeDialogDispatch();
  setTimeout(() => void viewPdf(file).catch(() => undefined), 500);
}
