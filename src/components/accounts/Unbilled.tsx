import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { showRinggit } from '@/utils/price';

/** What the next bill of an account will bring. */
export const Unbilled = ({ amount }: { amount?: string | number }) => (
  <View style={{ gap: 6 }}>
    <Row style={{ gap: 12 }}>
      <Text type={{ textSize: 'Description' }}>Unbilled Amount</Text>
      <Text isBold type={{ textSize: 'Header' }}>
        {showRinggit(amount)}
      </Text>
    </Row>
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
      Amount that has been used and charged to your current account but does not appear in the current bill statement
      yet. It will appear in your next bill cycle
    </Text>
  </View>
);
