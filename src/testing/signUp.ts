import { addNewLine } from '@/store/mobileSignUp/cart';
import { setSelectedDevicePlan, setSelectedPlanToBuy, signUpLines } from '@/store/mobileSignUp/managePlan';
import { updateMobileNumber } from '@/store/mobileSignUp/numbers.requests';
import { offerOfPlan, setPlanType, transactionIdOf } from '@/store/mobileSignUp/ostra';
import { getProductList, validateCustomer } from '@/store/mobileSignUp/ostra.requests';
import { prepareCheckout } from '@/store/mobileSignUp/wizard.requests';
import { store } from '@/store/store';

// The steps of a mobile sign-up, for tests that begin in its middle. They work on the store that is open.

/** Plans of the development operator. */
export const signUpPlans = {
  /** "ZEL5G Postpaid 69", RM 50 upfront. */
  value: 'LBSP0C12UQ00HA',
  /** "zelvo Mobile 99 with Orbel Phone X2", RM 200 upfront and RM 899 for the phone. */
  device: 'LBSSDEV00099',
  /** "zelvo Mobile 79 with Orbel Phone X2". */
  outOfStock: 'LBSSDEV00079',
};

export const freeNumbers = ['01152001037', '01152011348', '01152028888'] as const;

/** The customer has chosen a plan and passed the check. */
export async function choosePlan(code: string): Promise<void> {
  await store.dispatch(getProductList());
  const offer = offerOfPlan(store.getState(), code);
  store.dispatch(setPlanType(offer?.Category === 'DEVICEBUNDLE' ? 'Device Plan' : 'Value Plan'));
  store.dispatch(setSelectedPlanToBuy(code));
  store.dispatch(setSelectedDevicePlan(offer?.PlanCode, code));
  await store.dispatch(validateCustomer(true));
}

/** "VERIFY" of the line at a place in the cart. */
export function verifyLine(index: number, MSISDN: string) {
  const state = store.getState();
  const { id = 0, type } = signUpLines(state)[index] ?? {};
  const { idValue: IdValue, idType: IdType } = state.persist.profile;
  const MNPProviderFlag = type === 'New Number' ? 'N' : 'Y';
  return store.dispatch(
    updateMobileNumber({ ItemCartId: id, IdValue, IdType, MSISDN, RefNo: transactionIdOf(state), MNPProviderFlag }),
  );
}

export async function addNewNumber(number: string = freeNumbers[0]): Promise<void> {
  store.dispatch(addNewLine('New Number'));
  await verifyLine(signUpLines(store.getState()).length - 1, number);
}

/** What "YES, I AGREE" sends before the wizard opens. */
export const agree = () => store.dispatch(prepareCheckout());
