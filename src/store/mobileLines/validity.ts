import type { CapitalAnswer } from '@/services/answers';
import type { ValidityCheck } from '@/services/types/mobileLines';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** What every validity check of an existing customer says. */
export const postpaidCheck = {
  AcctProdType: 'SS',
  AcctProdFlag: 'Postpaid',
  TransactionType: '6',
  TransactionStatus: '1',
  InflightFlag: 'N',
  StaffValidationCheck: 'YES',
};

export const isAccepted = ({ Response: check }: CapitalAnswer<ValidityCheck>) =>
  check?.Status === 'OK' && Boolean(check.TransactionID) && check.AccountInfo?.AcctStatus === 'Active';

export const showValidityError = (bodyData = 'Something went wrong') =>
  dialogBoxList('VERDO_VALIDITY_CHECK_ERROR_DIALOG', null, { bodyData });
