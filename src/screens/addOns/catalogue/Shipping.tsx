import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';

/** How a device gets to the customer. It brings its own margins. */
export const Shipping = () => (
  <View style={{ gap: 4, padding: 20 }}>
    <Row>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        Shipping
      </Text>
      <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
        FREE DELIVERY
      </Text>
    </Row>
    <Text type={{ textSize: 'Description', textColor: 'grey' }}>Receive within 14 working days</Text>
  </View>
);
