import { useState } from 'react';
import { View } from 'react-native';
import { Unbilled } from '@/components/accounts/Unbilled';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import type { BillingRecord } from '@/services/types/accounts';
import { logEvent } from '@/store/analytics/firebase.requests';
import { showRinggit } from '@/utils/price';

interface Props {
  billings: BillingRecord;
  onPayBill: () => void;
}

/** What is to pay now, and what the next bill will bring. */
export function Charges2({ billings, onPayBill }: Props) {
  const [isUnbilledShown, setIsUnbilledShown] = useState(false);
  const { OutstandingAmount, UnbilledAmount } = billings.LatestDueUnbilledUsage || {};

  const payBill = () => {
    logEvent('A65');
    onPayBill();
  };
  const toggle = () => {
    if (!isUnbilledShown) logEvent('A66');
    setIsUnbilledShown(!isUnbilledShown);
  };

  return (
    <View style={{ gap: 10 }}>
      <Row style={{ flexWrap: 'wrap', gap: 12 }}>
        <View style={{ flexShrink: 1 }}>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>Payable Amount Due</Text>
          <Text isBold type={{ textSize: 'BigTitle' }}>
            {showRinggit(OutstandingAmount)}
          </Text>
        </View>
        <Button onPress={payBill} style={{ marginRight: 0 }}>
          Pay Bill
        </Button>
      </Row>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        This is your latest outstanding amount, and it may vary depending on your usage and add-on purchases. New bill
        will be ready within 7 days from your bill date.
      </Text>
      <TextLink align="left" aria-expanded={isUnbilledShown} onPress={toggle}>
        {isUnbilledShown ? 'Hide' : 'View unbilled amount'}
      </TextLink>
      {isUnbilledShown && <Unbilled amount={UnbilledAmount} />}
    </View>
  );
}
