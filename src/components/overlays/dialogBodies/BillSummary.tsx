import { TextLink } from '@/components/buttons/TextLink';
import { DialogRow } from '@/components/overlays/dialogBodies/DialogRow';
import { isPdfAddress, openPdf } from '@/store/bills/openPdf';
import type { OwnBodies } from '@/store/ui/dialogBody';
import { patterns, readDay } from '@/utils/dates';

/** A bill in short, with the way to its document. */
export function BillSummary({ accountNo, billDate, URL, isNonOwner }: OwnBodies['chargesV2']) {
  const day = readDay(billDate)?.format(patterns.date) ?? billDate;
  return (
    <>
      <DialogRow label="Account No." value={accountNo} />
      <DialogRow label="Summary of Bill Date" value={billDate} />
      <TextLink disabled={isNonOwner || !isPdfAddress(URL)} onPress={() => void openPdf(URL, day)}>
        VIEW PDF BILL
      </TextLink>
    </>
  );
}
