import { get, getOwned, post } from '@/services/operation';

/** Bills, bill documents, e-bill details, yearly summary. */
export const billingApi = {
  getBillings: post('getBillings'),
  getBillingsV5: post('getBillingsV5'),
  getBillDownload: post('getBillDownload'),
  getTabroAccountDetail: getOwned('getTabroAccountDetail'),
  getTabroAccountDetailV3: post('getTabroAccountDetailV3'),
  getYearlyBillSummary: get('getYearlyBillSummary'),
};
