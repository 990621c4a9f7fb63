import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LabelValue, Value } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { TextLink } from '@/components/buttons/TextLink';
import { AmountRow } from '@/components/mobileLines/checkout/review';
import { Block, Words } from '@/screens/mobileLines/review/orderText';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { useAppSelector } from '@/store/store';
import { amountAs, showRinggit } from '@/utils/price';

interface Props {
  /** Without it the device is there to stay. */
  onRemoveDevice?: () => void;
  /** Shows while the line has no device. */
  deviceOffer?: ReactNode;
}

/** A change of plan: from which to which, with which device, and what they cost. */
export function CartDetails({ onRemoveDevice, deviceOffer }: Props) {
  const { currentPlan, currentServiceId } = useAppSelector(({ accounts }) => accounts.postpaidCOP);
  const line = useAppSelector(planChangeLine);
  if (!line) return null;
  const device = line.deviceAddOn;
  return (
    <>
      <Block>
        <LabelValue label="CURRENT PLAN">
          <Words>{currentPlan?.PlanName}</Words>
          <Words>{currentServiceId}</Words>
        </LabelValue>
        <Row style={{ alignItems: 'flex-start', gap: 16 }}>
          <LabelValue label="CHANGE PLAN TO">
            <Value>{line.planName}</Value>
            <Words>{currentServiceId}</Words>
          </LabelValue>
          <View>
            <LabelValue label="MONTHLY">{amountAs(line.planPrice, (price) => `RM${price}`)}</LabelValue>
          </View>
        </Row>
        {device ? (
          <Row style={{ gap: 16 }}>
            <LabelValue label="Added device">
              {`${device.model},  ${device.deviceColor}, ${device.deviceStorageSize}`}
            </LabelValue>
            {onRemoveDevice && (
              <TextLink align="right" onPress={onRemoveDevice}>
                Remove
              </TextLink>
            )}
          </Row>
        ) : (
          deviceOffer
        )}
      </Block>
      <Block>
        {device ? (
          <>
            <SectionHeading>Payment</SectionHeading>
            <AmountRow label="Total device upfront payment" amount={`RM ${device.deviceUpfrontPayment}`} />
            <AmountRow label="Total device price" amount={`RM ${device.devicePrice}`} />
          </>
        ) : (
          <AmountRow isBold label="MONTHLY TOTAL" amount={showRinggit(line.planPrice)} />
        )}
      </Block>
    </>
  );
}
