import { navigate } from '@/routes/navigate';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { logEvent } from '@/store/analytics/firebase.requests';
import { addNewLine } from '@/store/mobileSignUp/cart';
import { getCOPReturnPlans, getExistingPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { setSelectedPlanToBuy, signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import { validateCustomer } from '@/store/mobileSignUp/ostra.requests';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import type { CartLine } from '@/utils/products/mobileCart';

// What the choice of a type of purchase sets off. Only a device plan has its customer checked here: the others come
// from that check.

/** An order holds one type of purchase. A customer who mixes them is told so. */
function fitsCart(state: RootState, type: CartLine['type']): boolean {
  const fits = signUpLines(state).every((line) => line.type === type);
  if (!fits) dialogBoxList('OSTRA_QUASER_DIFFERENT_PURCHASE_TYPE');
  return fits;
}

const reportChoice = (api1: string, { nav }: RootState) =>
  moeAnalyticsLog({ id: 'QO09', api1, screenName: nav.activeScreen });

const buyDevicePlan = ({ ostra }: RootState) => setSelectedPlanToBuy(ostra.managePlan.selectedProductCode);

export const chooseNewNumber = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  if (!fitsCart(state, 'New Number')) return;
  logEvent('QO09');
  dispatch(reportChoice('New Number', state));
  if (isDevicePlan(state)) {
    dispatch(buyDevicePlan(state));
    if (!(await dispatch(validateCustomer()))) return;
  }
  dispatch(addNewLine('New Number'));
};

export const chooseSwitchIn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  logEvent('QO10');
  dispatch(reportChoice('Switch to Zelvo', state));
  // No line is both: a group is switched in to an empty cart only.
  if (!fitsCart(state, 'Supplementary') || !fitsCart(state, 'Principal')) return;
  if (!isDevicePlan(state)) navigate('SwitchToZelvo');
  else if (await dispatch(validateCustomer())) navigate('SwitchToZelvoDeviceBundle');
};

export const chooseChangeOfPlan = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(reportChoice('Change Of Plan', getState()));
  if (!fitsCart(getState(), 'Change of Plan')) return;
  await withBusy(async () => {
    if (!(await dispatch(validateCustomer(true)))) return;
    dispatch(buyDevicePlan(getState()));
    const lines = await dispatch(getExistingPlans());
    if (!lines) return;
    await dispatch(getCOPReturnPlans(lines[0].MSISDN, 'NO'));
    dispatch(addNewLine('Change of Plan'));
  });
};
