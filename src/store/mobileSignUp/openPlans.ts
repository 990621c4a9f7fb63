import { navigate } from '@/routes/navigate';
import { type PlanType, setPlanType, setSelectedPlan } from '@/store/mobileSignUp/ostra';
import { getProductList } from '@/store/mobileSignUp/ostra.requests';
import type { AppThunk } from '@/store/store';

/** What an offer, a promotion or a campaign is about: one plan, or all of a type. */
interface PlanChoice {
  productCode?: string;
  planType?: PlanType;
}

/** Loads the catalogue and opens the details of a plan or, without a code, the list. A failed load is told there too. */
export const openPlans =
  ({ productCode, planType }: PlanChoice): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(getProductList());
    if (!outcome.ok && !outcome.failure) return;
    if (planType) dispatch(setPlanType(planType));
    if (productCode === undefined) return navigate('PlanList');
    dispatch(setSelectedPlan(productCode));
    navigate('PlanDetails');
  };
