import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { OrderOutcome } from '@/components/mobileLines/checkout/OrderOutcome';
import { AmountRow } from '@/components/mobileLines/checkout/review';
import { DeviceFacts } from '@/screens/mobileSignUp/checkout/OrderedLine';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, transactionIdOf } from '@/store/mobileSignUp/ostra';
import { setFeedbackOrderConfirmation, setRatingOrderConfirmation } from '@/store/mobileSignUp/registerProfile';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { plainRinggit } from '@/utils/price';
import { isForeigner } from '@/utils/products/mobileOrder';

/** What became of the sign-up, and its rating. */
export function OrderConfirmation() {
  const dispatch = useAppDispatch();
  const { orderConfirmation, paymentDetails: paid } = useAppSelector(({ ostra }) => ostra.registerProfile);
  const orderNumber = useAppSelector(transactionIdOf);
  const lines = useAppSelector(signUpLines);
  const hasDevice = useAppSelector(isDevicePlan);
  const hasDeposit = useAppSelector(({ persist }) => isForeigner(persist.profile.idType));

  return (
    <OrderOutcome
      confirmation={orderConfirmation}
      orderNumber={orderNumber}
      lines={lines.map((line) => (
        <View key={line.id} style={{ gap: 2 }}>
          <Text isBold type={{ textSize: 'Description' }}>
            {line.planName}
          </Text>
          <Text type={{ textSize: 'Description' }}>{line.number}</Text>
          {hasDevice && <DeviceFacts line={line} />}
        </View>
      ))}
      amounts={
        <>
          <AmountRow label="Total Upfront Payment" amount={plainRinggit(paid.upfrontCharge)} />
          {hasDevice && <AmountRow label="Total Device Price" amount={plainRinggit(paid.devicePrice)} />}
          {hasDeposit && <AmountRow label="Foreigner Deposit" amount={plainRinggit(paid.foreignerCharge)} />}
          <AmountRow isBold label="Total Amount Paid" amount={plainRinggit(paid.grandTotal)} />
        </>
      }
      onRating={(rating) => dispatch(setRatingOrderConfirmation(rating))}
      onFeedback={(feedback) => dispatch(setFeedbackOrderConfirmation(feedback))}
    />
  );
}
