import { Line } from '@/components/dialogBodies/Line';
import { Bold } from '@/components/inlineText';
import type { OwnBodies, TableBody } from '@/store/dialogBody';

/** An autopay can't be changed yet. */
export const AutopayTooNew = ({ dialogParams }: TableBody) => (
  <>
    <Line>Autopay modification/termination can ONLY be made after 30 days of the autopay request</Line>
    <Line>
      Requested date:{'  '}
      <Bold>{(dialogParams as { autopayRequestHistory?: string } | undefined)?.autopayRequestHistory}</Bold>
    </Line>
  </>
);

/** What the customer gives up with an autopay. */
export const AutopayDeactivate = ({
  dialogParams: { name, accountNumber, convertedDate },
}: OwnBodies['autopayDeactivate']) => (
  <>
    <Line style={{ marginBottom: 10 }}>
      You’ll miss out the convenience to make bill payment. Your Autopay information:{' '}
    </Line>
    <Line>
      Account: <Bold>{`${name} ${accountNumber}`}</Bold>
    </Line>
    <Line>
      Last Payment Made: <Bold>{convertedDate}</Bold>
    </Line>
  </>
);

/** An autopay of the mobile order system can only be ended and made anew. */
export const QuasorAutopayDeactivate = () => (
  <>
    <Line>
      To Modify Autopay, you are required to terminate existing autopay first and re-register your credit card.
    </Line>
    <Line style={{ marginVertical: 20 }}>
      <Bold style={{ color: 'red' }}>Important: </Bold>
      Once you proceed, your autopay will be successfully terminated. Re-register only available in next page. Please
      ensure you click re-register to complete modify autopay.
    </Line>
  </>
);
