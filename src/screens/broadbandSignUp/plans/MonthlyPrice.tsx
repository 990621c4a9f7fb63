import { Text } from '@/components/base/Text';
import type { HomePlan, PlanFeeOption } from '@/services/types/broadbandSignUp';
import { asText } from '@/utils/text';

/** What stands beside "Get It Now". */
export const MonthlyPrice = ({ plan, option }: { plan: HomePlan; option?: PlanFeeOption }) => (
  <>
    {option && (
      <Text isBold type={{ textSize: 'Headline' }}>
        RM{asText(option.price)}
        <Text type={{ textSize: 'Description' }}>/mth</Text>
      </Text>
    )}
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{asText(plan.contract)} month contract</Text>
  </>
);
