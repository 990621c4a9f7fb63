import { Bold } from '@/components/base/inlineText';
import { Text } from '@/components/base/Text';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { OwnBodies, TableBody } from '@/store/ui/dialogBody';

/** An autopay can't be changed yet. */
export const AutopayTooNew = ({ dialogParams }: TableBody) => (
  <>
    <Paragraph>Autopay modification/termination can ONLY be made after 30 days of the autopay request</Paragraph>
    <Paragraph>
      Requested date:{'  '}
      <Bold>{(dialogParams as { autopayRequestHistory?: string } | undefined)?.autopayRequestHistory}</Bold>
    </Paragraph>
  </>
);

/** What the customer gives up with an autopay. */
export const AutopayDeactivate = ({
  dialogParams: { name, accountNumber, convertedDate },
}: OwnBodies['autopayDeactivate']) => (
  <>
    <Paragraph style={{ marginBottom: 10 }}>
      You’ll miss out the convenience to make bill payment. Your Autopay information:{' '}
    </Paragraph>
    <Paragraph>
      Account: <Bold>{`${name} ${accountNumber}`}</Bold>
    </Paragraph>
    <Paragraph>
      Last Payment Made: <Bold>{convertedDate}</Bold>
    </Paragraph>
  </>
);

/** An autopay of the mobile order system can only be ended and made anew. */
export const QuasorAutopayDeactivate = () => (
  <>
    <Paragraph>
      To Modify Autopay, you are required to terminate existing autopay first and re-register your credit card.
    </Paragraph>
    <Paragraph style={{ marginVertical: 20 }}>
      <Text isBold type={{ textSize: 'Description2', textColor: 'red' }}>
        Important:{' '}
      </Text>
      Once you proceed, your autopay will be successfully terminated. Re-register only available in next page. Please
      ensure you click re-register to complete modify autopay.
    </Paragraph>
  </>
);
