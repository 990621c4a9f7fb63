import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { DialogRow } from '@/components/overlays/dialogBodies/DialogRow';
import type { OwnBodies } from '@/store/ui/dialogBody';
import { showDate } from '@/utils/dates';

function Ruled({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={{ paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: colors.cardBorderColor }}>
      {children}
    </View>
  );
}

const ringgit = (amount?: number | string | null) => ((amount ?? '') === '' ? 'NA' : `RM ${amount}`);

/** What was bought, for which line, and what it cost. */
export function PurchaseReceipt(purchase: OwnBodies['purchase']) {
  const { purchaseDate, purchaseItem, purchaseContact, purchasePrice, purchaseDiscount, purchaseTotal } = purchase;
  const minus = Number(purchaseDiscount) === 0 ? '' : '- ';
  return (
    <>
      <Ruled>
        <DialogRow isBold label="Purchase Date" value={showDate(purchaseDate, 'DD MMM, YYYY') ?? 'NA'} />
      </Ruled>
      <Ruled>
        {purchaseItem && <Text type={{ textSize: 'SmallDescription' }}>{purchaseItem}</Text>}
        <DialogRow label={purchaseContact} value={ringgit(purchasePrice)} />
      </Ruled>
      <Ruled>
        <DialogRow label="Discount" value={minus + ringgit(purchaseDiscount)} />
      </Ruled>
      <Row style={{ gap: 12, paddingTop: 12 }}>
        <View style={{ flexShrink: 1 }}>
          <Text isBold type={{ textSize: 'SmallDescription' }}>
            Total Purchased Amount
          </Text>
          <Text type={{ textSize: 'SmallDescription' }}>(with rounding)</Text>
        </View>
        <Text isBold style={{ fontSize: 18 }}>
          {ringgit(purchaseTotal)}
        </Text>
      </Row>
    </>
  );
}
