import { LabelValue, Value } from '@/components/base/LabelValue';
import { Text } from '@/components/base/Text';
import type { SignupProduct } from '@/services/types/mobileSignUp';

/** The name of a device plan begins with the three words of its plan. */
const planOf = ({ PlanName }: SignupProduct) => (PlanName ?? '').split(' ').slice(0, 3).join(' ');

/** What the device costs once, and its plan each month. */
export const DevicePrices = ({ plan }: { plan: SignupProduct }) => (
  <>
    <LabelValue label="DEVICE PRICE">
      <Value>{`RM${plan.DevicePrice}`}</Value>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        with <Text type={{ textSize: 'SmallDescription', textColor: 'userTypeColor' }}>{planOf(plan)}</Text>
      </Text>
    </LabelValue>
    <LabelValue label="MONTHLY TOTAL">{`RM${plan.MonthlyFee}/month`}</LabelValue>
  </>
);
