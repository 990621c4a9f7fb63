import { engagement } from '@/platform/vendors/engagement';
import { campaignApi, type SubscribedAddonsResponse } from '@/services/api/campaignApi';
import { trackingAllowed } from '@/store/analytics/firebase.requests';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

// Campaigns choose customers by their accounts: the engagement service gets some of each kind as numbered attributes.

const MAX_ACCOUNTS = 3;
const MAX_ADDONS = 5;

function setAttributes(prefix: string, attributes: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(attributes)) engagement.setUserAttribute(`${prefix}_${name}`, value);
}

const getSubscribedAddons = request({
  send: (billingAccountNo: string) => campaignApi.subscribedAddons({ billingAccountNo }),
  test: ({ status, response }) => status.type === 'OK' && Array.isArray(response?.subscribeAddon),
});

function describeAddons({ subscribeAddon, tvPackDetails: tv }: SubscribedAddonsResponse): void {
  for (const [index, addon] of subscribeAddon.slice(0, MAX_ADDONS).entries()) {
    setAttributes(`ADDONDEVICE${index + 1}`, {
      CategoryDevice: addon.category,
      AddOnDeviceName: addon.name,
      Price: addon.monthlyCharge,
      StartDate: addon.addonDate,
      ContractTerm: addon.contractTerm,
    });
  }
  setAttributes('TV1', {
    Status: tv?.Status,
    InstallDate: tv?.InstallDate,
    ProductName: tv?.ProductName,
    ProductType: tv?.ProductType,
    StartDate: tv?.StartDate,
    Type: tv?.Type,
  });
}

/** Of several accounts the last answer stands. */
const fetchSubscribedAddons =
  (accountNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(getSubscribedAddons(accountNumber));
    if (outcome.ok) describeAddons(outcome.answer.response);
  };

/** Describes the accounts by what their list says. They are numbered in its order, and a closed one uses up its number. */
export const moeSetAttributesForAccountList = (): AppThunk => (dispatch, getState) => {
  if (!trackingAllowed(getState())) return;
  engagement.enableDataTracking();
  const described = { FIXED: 0, MOBILE: 0 };
  const { list_of_accounts: accounts } = getState().persist.cacheState.accounts;
  for (const { CustomerAccount, AccountNumber, AccountStatus, ListOfServices } of accounts) {
    const service = ListOfServices?.[0];
    const kind = CustomerAccount.SystemName === 'QUASOR' ? 'MOBILE' : 'FIXED';
    described[kind] += 1;
    if (described[kind] > MAX_ACCOUNTS || AccountStatus === 'Terminated') continue;
    setAttributes(`${kind}${described[kind]}`, {
      testflag: 'fromApps',
      AccountNumber,
      Name: CustomerAccount.Name,
      ProdPromName: service?.ProdPromName ?? null,
      StartDate: service?.StartDate ?? null,
      ContractEndDate: service?.ContractEndDate ?? null,
      Status: AccountStatus,
    });
    void dispatch(fetchSubscribedAddons(AccountNumber));
  }
};
