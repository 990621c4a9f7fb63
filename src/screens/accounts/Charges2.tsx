import { useState } from 'react';
import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { navigate } from '@/routes/navigate';
import type { BillingRecord } from '@/services/types/accounts';
import { NO_AMOUNT_YET } from '@/store/accounts/accountUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { amountOf, toPriceFormat } from '@/utils/price';

const showAmount = (text?: string) => (text ? `RM ${toPriceFormat(amountOf(text))}` : NO_AMOUNT_YET);

function payBill() {
  logEvent('A65');
  navigate('PayScreen', { fromHome: true });
}

/** What is to pay now, and what the next bill will bring. */
export function Charges2({ billings }: { billings: BillingRecord }) {
  const [isUnbilledShown, setIsUnbilledShown] = useState(false);
  const { OutstandingAmount, UnbilledAmount } = billings.LatestDueUnbilledUsage || {};

  const toggle = () => {
    if (!isUnbilledShown) logEvent('A66');
    setIsUnbilledShown(!isUnbilledShown);
  };

  return (
    <View style={{ gap: 10 }}>
      <Row style={{ gap: 12 }}>
        <View style={{ flex: 1 }}>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>Payable Amount Due</Text>
          <Text isBold type={{ textSize: 'BigTitle' }}>
            {showAmount(OutstandingAmount)}
          </Text>
        </View>
        <Button onPress={payBill}>Pay Bill</Button>
      </Row>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        This is your latest outstanding amount, and it may vary depending on your usage and add-on purchases. New bill
        will be ready within 7 days from your bill date.
      </Text>
      <TextLink align="left" aria-expanded={isUnbilledShown} onPress={toggle}>
        {isUnbilledShown ? 'Hide' : 'View unbilled amount'}
      </TextLink>
      {isUnbilledShown && (
        <View style={{ gap: 6 }}>
          <Row style={{ gap: 12 }}>
            <Text type={{ textSize: 'Description' }}>Unbilled Amount</Text>
            <Text isBold type={{ textSize: 'Header' }}>
              {showAmount(UnbilledAmount)}
            </Text>
          </Row>
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            Amount that has been used and charged to your current account but does not appear in the current bill
            statement yet. It will appear in your next bill cycle
          </Text>
        </View>
      )}
    </View>
  );
}
