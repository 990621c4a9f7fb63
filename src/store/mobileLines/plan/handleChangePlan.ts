import { navigate } from '@/routes/navigate';
import type { OfferedPlan } from '@/services/types/mobileLines';
import { single } from '@/store/guards';
import { setCartCOP } from '@/store/mobileLines/cart/planChangeLine';
import { updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { setSelectedCopPlan } from '@/store/mobileLines/plan/postpaidCOP';
import type { AppThunk } from '@/store/store';

/** Makes a plan the cart of the order, and goes on to its review. */
export const handleChangePlan = single(
  (plan: OfferedPlan): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(setSelectedCopPlan(plan));
      dispatch(setCartCOP());
      if (await dispatch(updateTransactionRecord(1, 'CS'))) navigate('ReviewChangePlan');
    },
);
