/*
 * Lists the ordered products from `details` alone, without the store. Plan, entertainment and
 * voice are drawn whenever there are product details, while add-ons need at least one entry.
 */
import { ActivityDetailBlock } from '@/screens/activity/parts/ActivityDetailBlock';
import { ActivityField, ActivityFields } from '@/screens/activity/parts/fields';
import { listOf } from '@/services/answers';
import type { HomeOrderDetail } from '@/services/types/activity';

/** What was ordered, where the order tells. */
export function HomeOrderProductDetails({ details: { productDetails: product } }: { details: HomeOrderDetail }) {
  if (!product) return null;
  // A missing list has to come out as an empty array here, as its length is read below.
  const addOns = listOf(product.addonList);
  return (
    <>
      <ActivityDetailBlock title="PRODUCT DETAILS" />
      <ActivityFields>
        <ActivityField label="BROADBAND PLAN" value={[product.planName || '-', product.contractPeriod]} />
        <ActivityField label="ENTERTAINMENT PACK" value={product.entertainment} />
        <ActivityField label="VOICE PLAN" value={product.voice} />
        {addOns.length > 0 && <ActivityField label="ADD ON" value={addOns} />}
      </ActivityFields>
    </>
  );
}
