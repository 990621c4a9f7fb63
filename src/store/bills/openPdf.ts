import { isSecure } from '@/config/backEnd/origins';
import { deleteCustomerFiles } from '@/platform/files/customerFolders';
import { maySavePdf, savePdf, viewPdf } from '@/platform/files/pdfFile';
import { getStore } from '@/store/getStore';
import { isStillFor } from '@/store/request';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { toFileName } from '@/utils/text';

/** While a document is being made, the back end names no address for it, or a text such as "NA". */
export const isPdfAddress = (address: unknown): address is string => typeof address === 'string' && isSecure(address);

/** Opens a document of the back end, such as a bill, in the phone's own viewer. */
export async function openPdf(address: string | undefined, name: string, { isBill = false } = {}): Promise<void> {
  if (!isPdfAddress(address) || !(await maySavePdf())) return;
  const fileName = `${toFileName(name)} ${isBill ? 'Bill' : ''}.pdf`;
  const { getState } = getStore();
  const before = getState();
  const file = await withBusy(() => savePdf(address, fileName)).catch(() => undefined);
  if (!isStillFor(before, getState())) return deleteCustomerFiles();
  if (!file) {
    dialogBoxList('GENERIC_ERROR_DIALOG');
    return;
  }
  // A dialog that led here has done its work. The viewer can't open before it has gone.
  closeDialogDispatch();
  setTimeout(() => void viewPdf(file).catch(() => dialogBoxList('NO_APP_FOR_PDF')), 500);
}
