import { dialogBoxList } from '@/store/dialogBoxList';
import type { UserType } from '@/store/persist/profile';
import { openIdaasDashboardFromProfilev2, switchProfileDispatch } from '@/store/persist/profile.identity';
import type { AppThunk } from '@/store/store';

/** By which numbers the accounts of a type are found: any of them will do. */
const accountTypes = {
  personal: {
    numbers: ['national_id_number', 'passport_number'],
    missing: '(NRIC,Passport,etc)',
    mode: 'CONSUMER',
  },
  business: {
    numbers: ['organisation_reg_number'],
    missing: '(Business Registration Number)',
    mode: 'BUSINESS',
  },
} as const;

/** Asks before it changes the account type, or for the number that the type needs. */
export const changeAccountType =
  (type: UserType): AppThunk =>
  (dispatch, getState) => {
    const { email, idaasData } = getState().persist.profile;
    const { numbers, missing, mode } = accountTypes[type];
    if (email && !numbers.some((number) => idaasData?.[number])) {
      const addNumber = () => void dispatch(openIdaasDashboardFromProfilev2(type));
      dialogBoxList('UPDATE_IC', addNumber, { messageBody: missing });
    } else {
      const change = () => void dispatch(switchProfileDispatch(mode));
      dialogBoxList('CHANGE_ACCOUNT_TYPE_CONFIRM', change, { accountType: type });
    }
  };
