import { Text } from '@/components/base/Text';
import { inRinggit } from '@/screens/broadbandSignUp/OrderSummaryMin';
import type { Amount } from '@/services/types/broadbandSignUp';
import { priceOfPack } from '@/store/broadbandSignUp/homePlans';

/** What a TV pack adds to the bill, which its texts don't tell. Nothing for one that comes with its plan. */
export function PackPrice({ price }: { price?: Amount }) {
  const charge = priceOfPack({ price });
  if (charge === undefined) return null;
  return (
    <Text isBold type={{ textSize: 'Description' }}>
      {`${inRinggit(charge)}/mth`}
    </Text>
  );
}
