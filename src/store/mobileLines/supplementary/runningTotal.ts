import { currentTotalSet } from '@/store/mobileLines/supplementary/addSupplementaryLines';
import type { AppThunk, RootState } from '@/store/store';
import { amountOf, sumOf } from '@/utils/price';

/** What the holder of a passport leaves for each line, in ringgit. */
export const PASSPORT_DEPOSIT = 300;

function shareOfLine({ persist: { profile }, verdo: { verdo, managePlan } }: RootState): number {
  if (profile.idType === 'Passport') return PASSPORT_DEPOSIT;
  // A number that is brought over costs nothing upfront.
  const isFree = verdo.suppType === 'MNP' || verdo.validityCheck?.bypassUpfrontPayment === true;
  return profile.idType === 'New NRIC' && !isFree ? (amountOf(managePlan.selectedPlantoBuy?.UpfrontFee) ?? 0) : 0;
}

/** Adds one line's share to the running total, or takes it off. */
export const calculateTotalUpfrontPayment =
  (operation: 'ADD' | 'REMOVE'): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const change = operation === 'ADD' ? shareOfLine(state) : -shareOfLine(state);
    const total = sumOf([state.accounts.addSupplementaryLines.totalUpfrontPayment, change]);
    dispatch(currentTotalSet(Math.max(0, total)));
  };
