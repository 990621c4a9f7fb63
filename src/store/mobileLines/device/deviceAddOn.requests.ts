import { navigate } from '@/routes/navigate';
import { type Answer, isNotRefused, isOk, listOf, recordsOf } from '@/services/answers';
import { serviceApi } from '@/services/api/serviceApi';
import { verdoApi } from '@/services/api/verdoApi';
import type {
  DeviceAddOnOffer,
  DeviceInfo,
  DeviceRemovalRequest,
  DeviceSpecification,
  DeviceSpecificationAnswer,
  PenaltyFeeRequest,
  ValidityCheck,
} from '@/services/types/mobileLines';
import { openAccountNumber, openServiceId } from '@/store/accounts/accountDetails';
import { getAccountDetails, setCurrentService } from '@/store/accounts/accountDetails.requests';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { needed } from '@/store/mobileLines/checkout/needed';
import {
  type AddOnDevice,
  checkValidityFailed,
  checkValidityStarted,
  checkValiditySuccess,
  type DeviceAddOnPopUpParam,
  deviceTransactionIdSet,
  getAddOnDevicesFailed,
  getAddOnDevicesStarted,
  getAddOnDevicesSuccess,
  getPenaltyFeeFailed,
  getPenaltyFeeStarted,
  getPenaltyFeeSuccess,
  getStockAmountFailed,
  getStockAmountStarted,
  getStockAmountSuccess,
  penaltyCents,
  removeDeviceFailed,
  removeDeviceStarted,
  removeDeviceSuccess,
  retrieveDeviceAddOnSuccess,
  retrieveDeviceSpecFailed,
  retrieveDeviceSpecStarted,
  retrieveDeviceSpecSuccess,
  setBypassFailed,
  setBypassStarted,
  setBypassSuccess,
  setDeviceCartFailed,
  setDeviceCartStarted,
  setDeviceCartSuccess,
} from '@/store/mobileLines/device/deviceAddOn';
import { isAccepted, postpaidCheck } from '@/store/mobileLines/validity';
import { setTransactionId, setValidityCheck } from '@/store/mobileLines/verdo';
import { type Outcome, request, wasRejected } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { amountOf } from '@/utils/price';

const showDeviceError = () =>
  dialogBoxList('TOP_UP_ERROR_DIALOG', null, { bodyData: 'Something went wrong. Please try again.' });

const checkValidity = request({
  start: checkValidityStarted,
  send: ({ idValue, idType }: AccountCard) =>
    verdoApi.checkDeviceAddOnValidity({
      IdValue: idValue,
      IdType: idType,
      ...postpaidCheck,
      DeviceBundled: false,
      COP: false,
    }),
  test: isAccepted,
  done: ({ Response }) => checkValiditySuccess(Response),
  failed: checkValidityFailed,
  isBusy: true,
  about: openAccountNumber,
});

/** Opens the transaction of a device's order for the open account. What is stored of an earlier check decides nothing. */
export const checkDeviceAddOnValidity = (): AppThunk<Promise<Outcome<ValidityCheck>>> => async (dispatch, getState) => {
  const outcome = await dispatch(checkValidity(getState().accounts.details.current_account));
  if (wasRejected(outcome)) showDeviceError();
  if (!outcome.ok) return outcome;
  const { Response: check } = outcome.answer;
  dispatch(deviceTransactionIdSet(check.TransactionID));
  dispatch(setTransactionId(check.TransactionID));
  dispatch(setValidityCheck(check));
  return { ok: true, answer: check };
};

const loadOffers = request({
  start: getAddOnDevicesStarted,
  send: ({ msisdn: _, ...line }: { msisdn: string; SubscriberId: string; PrimaryOfferingId: string }) =>
    serviceApi.getQuasorTopupServices(line),
  test: isOk,
  done: ({ Response }, { msisdn }) =>
    retrieveDeviceAddOnSuccess({ offers: recordsOf(Response?.DeviceDetails), selectedMsisdn: msisdn }),
  failed: getAddOnDevicesFailed,
});

/** Loads the devices that a line is offered. */
export const getAddOnDevices = (msisdn: string, SubscriberId: string, PrimaryOfferingId: string) =>
  loadOffers({ msisdn, SubscriberId, PrimaryOfferingId });

/** A missing upfront fee is none, unless the price is 0 too: then nobody knows what the device costs. */
const isPriced = ({ price, upfront }: DeviceInfo) =>
  (upfront ?? '') === '' ? Boolean(amountOf(price)) : ![price, upfront].map(amountOf).includes(undefined);

/** What is on sale: for a price and a time that the customer can agree to. */
const specificationsIn = (answer: DeviceSpecificationAnswer) =>
  listOf(answer.RetrieveDeviceSpecification)
    .filter(({ DeviceInfo: device }) => device?.contractDuration && isPriced(device))
    .map(({ DeviceInfo: device, ImageList, ...others }) => ({
      ...others,
      DeviceInfo: { ...device, upfront: device.upfront || 0 },
      ImageList: listOf(ImageList),
    }));

const toAddOnDevices = (offers: DeviceAddOnOffer[], specifications: DeviceSpecification[]): AddOnDevice[] =>
  offers.flatMap((offer) => {
    // Only a device is paid as one, and the list has nothing else.
    const PlanCategory = offer.PlanCategory || 'Device';
    const PlanPrice = amountOf(offer.PlanPrice);
    return specifications
      .filter(({ DeviceInfo }) => DeviceInfo.id === offer.OfferingId)
      .map((specification) => ({ ...offer, PlanCategory, PlanPrice, ...specification }));
  });

const loadOfferedDevices = request({
  start: getAddOnDevicesStarted,
  send: ({ ServiceOfferingId }: { ServiceOfferingId?: string; offers?: DeviceAddOnOffer[] }) =>
    verdoApi.getDeviceSpecifications({ ServiceOfferingId }),
  test: (answer) => answer.code === 200 && specificationsIn(answer).length > 0,
  done: (answer, { offers }) =>
    getAddOnDevicesSuccess(toAddOnDevices(needed(offers, 'device offers'), specificationsIn(answer))),
  failed: getAddOnDevicesFailed,
  isBusy: true,
  about: openServiceId,
});

/** Opens the catalogue of the devices that a line was offered. */
export const retrieveAddOnDeviceSpecification =
  (msisdn: string, ServiceOfferingId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const offers = getState().accounts.deviceAddOn.retrievedDeviceAddOns[msisdn];
    const outcome = await dispatch(loadOfferedDevices({ ServiceOfferingId, offers }));
    if (outcome.ok) navigate('DeviceTab');
    else if (outcome.failure) showDeviceError();
  };

/** Loads the devices that are sold with a plan. */
export const retrieveDeviceSpecification = request({
  start: retrieveDeviceSpecStarted,
  send: (plan: { ServiceOfferingId: string }) => verdoApi.getDeviceSpecifications(plan),
  test: ({ code }) => code === 200,
  done: (answer) => retrieveDeviceSpecSuccess(specificationsIn(answer)),
  failed: retrieveDeviceSpecFailed,
  isBusy: true,
  isLatestOnly: true,
});

/** Takes over whether the current line pays upfront for a device. False when there is no such line. */
export const checkDeviceUpfrontWaiver = (): AppThunk<boolean> => (dispatch, getState) => {
  dispatch(setBypassStarted());
  const { serviceObj: service } = getState().accounts.accountDetails.currentService;
  dispatch(service ? setBypassSuccess(service.IsDeviceWaived === true) : setBypassFailed());
  if (!service) showDeviceError();
  return Boolean(service);
};

type StockAnswer = Answer<{ amount: string }>;

const unitsIn = ({ response }: StockAnswer) => amountOf(response?.amount) ?? 0;

const stockQuery = {
  send: (query: { skuCode: string }) => verdoApi.getDeviceStockAmount(query),
  test: ({ code, status }: StockAnswer) => code === 200 && status?.type === 'OK',
};

/** Resolves to the answer when the device is in stock, else to false; to nothing when there is nothing to tell. */
const inStockBy =
  (ask: (query: { skuCode: string }) => AppThunk<Promise<Outcome<StockAnswer>>>) =>
  (query: { skuCode: string }): AppThunk<Promise<StockAnswer | false | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(ask(query));
    if (!outcome.ok) return outcome.failure ? false : undefined;
    return unitsIn(outcome.answer) > 0 && outcome.answer;
  };

export const queryDeviceStockAmount = inStockBy(
  request({
    ...stockQuery,
    start: getStockAmountStarted,
    done: (answer) => getStockAmountSuccess(unitsIn(answer)),
    failed: getStockAmountFailed,
  }),
);

/** The same for a change of plan, which stores nothing of it. */
export const queryDeviceStockAmountCOP = inStockBy(request(stockQuery));

/** Makes the picked device the whole cart. False when no device was picked, or no line. */
export const setCart = (): AppThunk<boolean> => (dispatch, getState) => {
  dispatch(setDeviceCartStarted());
  const { deviceAddOn, accountDetails } = getState().accounts;
  const { DeviceInfo: device, PlanName } = deviceAddOn.currentDevice;
  const { serviceObj: service } = accountDetails.currentService;
  if (!device || !service) {
    dispatch(setDeviceCartFailed());
    showDeviceError();
    return false;
  }
  const line = {
    planName: PlanName,
    deviceStorageSize: device.storageSize,
    deviceColor: device.color,
    planContractDuration: device.contractDuration,
    planUpfrontPayment: deviceAddOn.bypassUpfrontPayment ? 0 : device.upfront,
    planDevicePrice: device.price,
    serviceID: service.ServiceID,
  };
  dispatch(setDeviceCartSuccess([line]));
  return true;
};

/** What the customer has to confirm of the picked device; nothing when none was picked. */
export const getPopUpParam = (): AppThunk<DeviceAddOnPopUpParam | undefined> => (_, getState) => {
  const { currentDevice, bypassUpfrontPayment } = getState().accounts.deviceAddOn;
  if (!currentDevice.DeviceInfo) return undefined;
  const { name, storageSize, color, price, contractDuration, skucode, upfront } = currentDevice.DeviceInfo;
  const facts = { name, storageSize, color, price, contract: contractDuration, skuCode: skucode };
  return bypassUpfrontPayment ? facts : { ...facts, upfront };
};

const calculatePenalty = request({
  start: getPenaltyFeeStarted,
  send: (device: PenaltyFeeRequest) => verdoApi.calculateOneOffFee(device),
  test: (answer) => answer.code === 200 && isNotRefused(answer),
  done: ({ response }) => getPenaltyFeeSuccess(response ?? {}),
  failed: getPenaltyFeeFailed,
  isBusy: true,
  about: openServiceId,
});

/** What it costs to give a device up before its contract ends, in sen. Null when that can't be told. */
export const getPenaltyFee =
  (device: PenaltyFeeRequest): AppThunk<Promise<number | null>> =>
  async (dispatch) => {
    const outcome = await dispatch(calculatePenalty(device));
    if (wasRejected(outcome)) dialogBoxList('GENERIC_ERROR_DIALOG');
    return outcome.ok ? penaltyCents(outcome.answer.response ?? {}) : null;
  };

const removeDevice = request({
  start: removeDeviceStarted,
  send: (device: DeviceRemovalRequest) => verdoApi.removeDeviceSoftBundle(device),
  test: isOk,
  done: () => removeDeviceSuccess(),
  failed: removeDeviceFailed,
  isBusy: true,
  isSingle: true,
  about: openServiceId,
});

/** Takes the device off the current line. */
export const removeDeviceSoftBundle =
  (device: DeviceRemovalRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(removeDevice(device));
    if (!outcome.ok) return outcome.failure && showDeviceError();
    const { serviceObj, acctObj } = getState().accounts.accountDetails.currentService;
    setCurrentService({ serviceObj: { ...serviceObj, SubscribedDeviceAddOn: [] }, acctObj });
    dialogBoxList('VERDO_DEVICE_REMOVE_SUCCESS', () => void withBusy(() => dispatch(getAccountDetails())));
  };
