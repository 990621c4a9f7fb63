/*
 * Chooses between two dialogs when a customer wants another account type, and leaves the real work
 * to the callback of the one shown. Nothing is dispatched until that callback runs.
 */
import { identityNumbers } from '@/services/identityClaims';
import type { UserType } from '@/store/identity/profile';
import { openIdaasDashboardFromProfilev2, switchProfileDispatch } from '@/store/identity/profile.identity';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const accountTypes = {
  personal: { missing: '(NRIC,Passport,etc)', mode: 'CONSUMER' },
  business: { missing: '(Business Registration Number)', mode: 'BUSINESS' },
} as const;

/** Asks before it changes the account type, or for the number that the type needs. */
export const changeAccountType =
  (type: UserType): AppThunk =>
  (dispatch, getState) => {
    const { email, idaasData } = getState().persist.profile;
    const { missing, mode } = accountTypes[type];
    // One known number of the type is enough, and absent idaasData counts as none. Without an
    // email this test is skipped, so the customer goes straight to the confirmation. With an email
    // and no business number, UPDATE_IC opens with "(Business Registration Number)".
    if (email && !identityNumbers[type].some((number) => idaasData?.[number])) {
      const addNumber = () => void dispatch(openIdaasDashboardFromProfilev2(type));
      dialogBoxList('UPDATE_IC', addNumber, { messageBody: missing });
    } else {
      const change = () => void dispatch(switchProfileDispatch(mode));
      dialogBoxList('CHANGE_ACCOUNT_TYPE_CONFIRM', change, { accountType: type });
    }
  };
