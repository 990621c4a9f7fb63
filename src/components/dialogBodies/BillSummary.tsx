import { ORANGE } from '@/components/dialogBodies/Line';
import { Row } from '@/components/dialogBodies/Row';
import { TextLink } from '@/components/TextLink';
import { isSecure } from '@/config/origins';
import type { OwnBodies } from '@/store/dialogBody';

/** A bill in short, with the way to its document. */
export function BillSummary({ accountNo, billDate, URL = '', isNonOwner, onViewBill }: OwnBodies['chargesV2']) {
  return (
    <>
      <Row label="Account No." value={accountNo} />
      <Row label="Summary of Bill Date" value={billDate} />
      <TextLink color={ORANGE} disabled={isNonOwner || !isSecure(URL)} onPress={onViewBill}>
        VIEW PDF BILL
      </TextLink>
    </>
  );
}
