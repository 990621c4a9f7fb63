import { Text } from '@/components/base/Text';
import { PlanPrice } from '@/components/lists/planParts';
import type { HomePlan, PlanFeeOption } from '@/services/types/broadbandSignUp';
import { asText } from '@/utils/text';

/** What stands beside "Get It Now". */
export const MonthlyPrice = ({ plan, option }: { plan: HomePlan; option?: PlanFeeOption }) => (
  <>
    {option && <PlanPrice>{`RM${asText(option.price)}/mth`}</PlanPrice>}
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{asText(plan.contract)} month contract</Text>
  </>
);
