import type { Answer, CapitalAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';
import type {
  OrderPriceQuery,
  PaymentEntry,
  RecordAnswer,
  RecordQuery,
  RecordUpdate,
} from '@/services/types/mobileCheckout';
import type {
  CustomerIdentity,
  DeviceCheckTerms,
  DeviceOrderRequest,
  DeviceRemovalRequest,
  DeviceSpecificationAnswer,
  PenaltyFee,
  PenaltyFeeRequest,
  PortInRequest,
  PortInStatus,
  ProductList,
  ValidityCheck,
} from '@/services/types/mobileLines';

/** Existing-customer 5G orders, device add-ons. */
export const verdoApi = {
  getAccountMainV5: getOwned('getAccountMainV5'),
  get5gQuasorProductList: get<Answer<ProductList | undefined>, { accProdType: string }>('get5gQuasorProductList'),
  getOpenOrder: post<CapitalAnswer<{ HasOpenOrder: boolean }>, { idValue: string; custUID?: string }>('getOpenOrder'),
  /** `status` says whether an order is open on the number. */
  get5gOrderBriefs: get<Answer<{ status?: boolean }>, { serviceNumber: string }>('get5gOrderBriefs'),
  checkDeviceAddOnValidity: post<CapitalAnswer<ValidityCheck>, CustomerIdentity & DeviceCheckTerms>(
    'checkDeviceAddOnValidity',
  ),
  validatePortInNumber: post<CapitalAnswer<PortInStatus>, PortInRequest>('validatePortInNumber'),
  getDeviceSpecifications: post<DeviceSpecificationAnswer, { ServiceOfferingId?: string }>('getDeviceSpecifications'),
  getDeviceStockAmount: get<Answer<{ amount: string }>, { skuCode: string }>('getDeviceStockAmount'),
  lockDeviceSoftBundle: get<CapitalAnswer<string>, { TransactionID: string; skuCode: string }>('lockDeviceSoftBundle'),
  addDeviceSoftBundle: post<CapitalAnswer, DeviceOrderRequest>('addDeviceSoftBundle'),
  removeDeviceSoftBundle: post<CapitalAnswer, DeviceRemovalRequest>('removeDeviceSoftBundle'),
  calculateOneOffFee: post<Answer<PenaltyFee | undefined>, PenaltyFeeRequest>('calculateOneOffFee'),
  paymentCalculate: post<Answer<PaymentEntry[]>, OrderPriceQuery>('paymentCalculate'),
  retrieve5gTransactionRecord: post<RecordAnswer, RecordQuery>('retrieve5gTransactionRecord'),
  updateQuasorTransactionRecordV2: post<Answer, RecordUpdate>('updateQuasorTransactionRecordV2'),
  retrieveQuasorTransactionRecordV3: post('retrieveQuasorTransactionRecordV3'),
  retrieveQuasorDeliveryInfo: post('retrieveQuasorDeliveryInfo'),
};
