import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { AmountRow } from '@/components/mobileLines/checkout/review';
import { Block, TaxNote, Words } from '@/screens/mobileLines/review/orderText';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { useAppSelector } from '@/store/store';
import { amountAs, sumOf } from '@/utils/price';

const PLAN = 'Add ZEL5G Postpaid Supplementary 39';

/** The lines that join a group, and what they cost each month and at once. */
export function ReviewAddSuppComponent() {
  const lines = useAppSelector(addedLines);
  const suppType = useAppSelector(({ verdo }) => verdo.verdo.suppType);
  const principal = useAppSelector(({ accounts }) => accounts.accountDetails.currentService.serviceObj);
  const { registerProfile, totalUpfrontPayment5GVerdo } = useAppSelector(({ accounts }) => accounts.registerProfile);
  if (lines.length === 0) return null;
  const isForeigner = registerProfile.idType === 'Passport';
  return (
    <>
      <Block>
        <LabelValue label="Principal">{principal?.ProdPromName ?? ''}</LabelValue>
        <AmountRow isBold label="Add Supplementary" amount="MONTHLY" />
        <Words>{`${PLAN}\nPurchase Type: ${suppType === 'MNP' ? 'Switch to Zelvo Mobile' : suppType}`}</Words>
        {lines.map(({ id, number, planPrice }, index) => (
          <Row key={id}>
            <LabelValue label={`Supplementary Line ${index + 1}`}>{number ?? ''}</LabelValue>
            <Words isBold>{amountAs(planPrice, () => `RM ${planPrice}`)}</Words>
          </Row>
        ))}
      </Block>
      <Block>
        <AmountRow
          isBold
          label="Total Monthly"
          amount={amountAs(sumOf(lines.map(({ planPrice }) => planPrice)), (total) => `RM ${total}`)}
        />
        <TaxNote />
      </Block>
      <Block>
        <SectionHeading>Payment</SectionHeading>
        <Words>{isForeigner ? 'Foreigner Deposit' : 'Upfront payment'}</Words>
        <Words>{`${PLAN} × ${lines.length} ${lines.length === 1 ? 'line' : 'lines'}`}</Words>
        <AmountRow
          isBold
          label={isForeigner ? 'Total Foreigner Deposit' : 'Total upfront payment'}
          amount={`RM ${totalUpfrontPayment5GVerdo ?? 0}`}
        />
      </Block>
    </>
  );
}
