import { logEvent } from '@/store/analytics/firebase.requests';
import { updateMobileNumber, verifyPlanChange } from '@/store/mobileSignUp/numbers.requests';
import { transactionIdOf } from '@/store/mobileSignUp/ostra';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import type { CartLine } from '@/utils/products/mobileCart';

// What the three buttons "VERIFY" do. Where they say no, the customer knows why.

/** What the editor of a line's number is given. */
export interface LineEditorProps {
  selectedItemManage: CartLine;
  /** Runs once the line has its number. */
  onPressVerify: () => void;
}

const requestFor = (state: RootState, { id }: CartLine, MSISDN: string) => ({
  ItemCartId: id,
  IdValue: state.persist.profile.idValue,
  IdType: state.persist.profile.idType,
  MSISDN,
  RefNo: transactionIdOf(state),
});

/** Gives a line a new number, or the one that it brings over. */
export const verifyNumber =
  (line: CartLine, number: string, SkuCode?: string | null): AppThunk<Promise<boolean | undefined>> =>
  (dispatch, getState) => {
    logEvent('QO19', { number: line.number ?? undefined, lineType: line.type });
    const MNPProviderFlag = line.type === 'New Number' ? 'N' : 'Y';
    return dispatch(updateMobileNumber({ ...requestFor(getState(), line, number), SkuCode, MNPProviderFlag }));
  };

/** Makes one of the customer's own lines the one whose plan changes. */
export const verifyOwnLine =
  (line: CartLine, number: string): AppThunk<boolean> =>
  (dispatch, getState) => {
    const own = getState().ostra.managePlan.existingPlans?.find(({ MSISDN }) => MSISDN === number);
    if (!own) return false;
    // Without an offering the order would name no subscriber.
    if (own.PlanUnderContract || !own.Eligibility || !line.offeringId) {
      dialogBoxList(own.PlanUnderContract ? 'SERVICE_IN_CONTRACT' : 'PLAN_NOT_ELIGIBLE');
      return false;
    }
    dispatch(verifyPlanChange(requestFor(getState(), line, number)));
    return true;
  };
