import { settings } from '@/config/settings';
import { openWebPage } from '@/platform/openAddress';
import type { ServiceAccount } from '@/services/types/accounts';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { guard, single } from '@/store/guards';
import { resetRegisterData } from '@/store/mobileLines/checkout/registerProfile';
import {
  checkDeviceAddOnValidity,
  retrieveAddOnDeviceSpecification,
} from '@/store/mobileLines/device/deviceAddOn.requests';
import { setCurrentPlanAndServiceID, setInitialUserAgreement } from '@/store/mobileLines/plan/postpaidCOP';
import {
  checkRodiCopValidity,
  requestChangePlan,
  setSelectPlanCopPlans,
} from '@/store/mobileLines/plan/postpaidCOP.requests';
import { showValidityError } from '@/store/mobileLines/validity';
import { setFlowType, setTransactionId, setValidityCheck } from '@/store/mobileLines/verdo';
import { isFreeForOrder, openOrderCheck } from '@/store/mobileLines/verdo.requests';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { checkMaxDevice } from '@/utils/products/orders';

const anyStart = guard();

/** The start of an order for a line: under one overlay, and only while no other order is open. */
const start = (steps: (line: ServiceSelection) => AppThunk<Promise<void>>) =>
  single(
    (line: ServiceSelection): AppThunk<Promise<void>> =>
      (dispatch) =>
        withBusy(async () => {
          if (dispatch(isFreeForOrder()) && (await dispatch(openOrderCheck()))) await dispatch(steps(line));
        }),
    anyStart,
  );

/** A postpaid line is offered a device while it has none. */
export const mayBuyDevice = ({ accounts }: RootState, { serviceObj, acctObj }: ServiceSelection) =>
  acctObj.iconText === 'Postpaid' &&
  serviceObj.SubscribedDeviceAddOn?.length === 0 &&
  serviceObj.ServiceID in accounts.deviceAddOn.retrievedDeviceAddOns;

/** Leads to the catalogue of devices, when the customer may have one more. */
export const startDevicePurchase = start((line) => async (dispatch) => {
  const outcome = await dispatch(checkDeviceAddOnValidity());
  if (!outcome.ok) return outcome.failure && showValidityError();
  const { TotalAvailableDeviceBundleLines: allowed, TotalSubscribedDeviceAddOn: held } = outcome.answer;
  const hasRoom = checkMaxDevice(allowed, held);
  if (hasRoom === null) return showValidityError();
  if (!hasRoom) return dialogBoxList('VERDO_DEVICE_LIMIT_REACHED');

  setCurrentService(line);
  dispatch(setFlowType('SOFT_BUNDLE'));
  await dispatch(retrieveAddOnDeviceSpecification(line.serviceObj.ServiceID, line.serviceObj.ProdCode));
});

function rodiFieldsOf({ ServiceID, ca }: ServiceAccount) {
  const account = ca && 'systemName' in ca ? ca : undefined;
  return {
    IdType: account?.idType,
    IdValue: account?.idValue,
    BillingAccountNo: account?.billingAccountNo,
    SystemName: account?.systemName,
    CustomerAccountNo: account?.customerAccountNo,
    BillingAccountId: account?.billingAccountId,
    ServiceId: ServiceID,
  };
}

/** Leads to the plans that the line may change to. */
export const startChangeOfPlan = start((line) => async (dispatch, getState) => {
  const { ServiceID, ProdCode, ProductName } = line.serviceObj;
  const offers = () => getState().accounts.postpaidCOP.availableCOP[ServiceID];
  // An order that was given up takes the offers along, while the card that loaded them stays.
  const asked = offers() ? undefined : await dispatch(requestChangePlan(ServiceID, 'NO'));
  if (asked && !asked.ok && !asked.failure) return;
  if (!offers()) return dialogBoxList('VERDO_COP_NO_DOWNGRADE', () => void openWebPage(settings.outletFinderPage));

  const check = await dispatch(checkRodiCopValidity(rodiFieldsOf(line.serviceObj)));
  if (!check) return;
  setCurrentService(line);
  dispatch(resetRegisterData());
  // The consent to an order that was left behind does not count for this one.
  dispatch(setInitialUserAgreement());
  dispatch(setTransactionId(check.TransactionID));
  dispatch(setFlowType('CHANGE_OF_PLAN'));
  dispatch(setValidityCheck(check));
  dispatch(setCurrentPlanAndServiceID(ProdCode, ProductName, ServiceID));
  await dispatch(setSelectPlanCopPlans(offers()));
});
