import type { Answer, AnswerStatus, CapitalAnswer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type {
  BranchInfo,
  BranchQuery,
  DeliveryInfo,
  DeliveryQuery,
  PersonalDetails,
  PersonalDetailsQuery,
  PriceQuery,
  RecordQuery,
  RecordUpdate,
  TransactionRecord,
} from '@/services/types/mobileCheckout';
import type { PortInStatus, Reservation, ReservationRequest } from '@/services/types/mobileLines';
import type {
  ChangeOfPlanOffering,
  ChangePlanOrderRequest,
  CustomerCheckRequest,
  CustomerValidityResult,
  NumberCheckRequest,
  NumberPage,
  NumberSearch,
  PickUpSla,
  PickUpSlaQuery,
  SignupCatalogue,
  SubscribedPlan,
} from '@/services/types/mobileSignUp';

/** Mobile sign-up channel, mobile orders. */
export const ostraApi = {
  getOstraProductList: post('getOstraProductList'),
  getProductList: get('getProductList'),
  getQuasorProductList: get<Answer<SignupCatalogue>, { accProdType: 'SS' }>('getQuasorProductList'),
  getQuasorProductByOfferingId: get('getQuasorProductByOfferingId'),
  getDeviceInfo: get('getDeviceInfo'),
  checkStockAvailability: get('checkStockAvailability'),
  checkQuasorStockAvailability: get<Answer<{ amount?: string } | null>, { skuCode?: string }>(
    'checkQuasorStockAvailability',
  ),
  lockDevice: get<CapitalAnswer, { TransactionID?: string }>('lockDevice'),
  requestOstraTacNumber: post('requestOstraTacNumber'),
  verifyOstraTacNumber: post('verifyOstraTacNumber'),
  requestQuasorOstraTacNumber: post('requestQuasorOstraTacNumber'),
  verifyQuasorOstraTacNumber: post('verifyQuasorOstraTacNumber'),
  requestAvailableNumber: post('requestAvailableNumber'),
  requestQuasorAvailableNumber: post('requestQuasorAvailableNumber'),
  requestQuasorAvailableNumberV3: post<Answer<NumberPage>, NumberSearch>('requestQuasorAvailableNumberV3'),
  validateOstraNumber: post('validateOstraNumber'),
  validateQuasorOstraNumber: post<CapitalAnswer<PortInStatus | null>, NumberCheckRequest>('validateQuasorOstraNumber'),
  reserveOstraNumber: post('reserveOstraNumber'),
  reserveQuasorOstraNumber: post<
    { status?: AnswerStatus | 'Failed'; response?: Reservation | null },
    ReservationRequest
  >('reserveQuasorOstraNumber'),
  validateOstraCustomer: post('validateOstraCustomer'),
  validateQuasorOstraCustomer: post<CapitalAnswer<CustomerValidityResult>, CustomerCheckRequest>(
    'validateQuasorOstraCustomer',
  ),
  retrievePersonalDetails: post('retrievePersonalDetails'),
  retrieveQuasorPersonalDetails: post<CapitalAnswer<PersonalDetails | null>, PersonalDetailsQuery>(
    'retrieveQuasorPersonalDetails',
  ),
  retrieveBranchList: post('retrieveBranchList'),
  retrieveQuasorBranchList: post<Answer<{ BranchInfoList: BranchInfo[] | null }>, BranchQuery>(
    'retrieveQuasorBranchList',
  ),
  retrieveDeliveryInfo: post('retrieveDeliveryInfo'),
  retrieveQuasorDeliveryInfo: post<Answer<DeliveryInfo>, DeliveryQuery>('retrieveQuasorDeliveryInfo'),
  retrievePickupSla: post<CapitalAnswer<{ PickUpSLA?: PickUpSla | '' } | null>, PickUpSlaQuery>('retrievePickupSla'),
  updateTransactionRecord: post('updateTransactionRecord'),
  retrieveTransactionRecord: post('retrieveTransactionRecord'),
  updateQuasorTransactionRecord: post<Answer, RecordUpdate>('updateQuasorTransactionRecord'),
  retrieveQuasorTransactionRecord: post<CapitalAnswer<TransactionRecord>, RecordQuery>(
    'retrieveQuasorTransactionRecord',
  ),
  paymentCalculation: post<Answer, PriceQuery<string>>('paymentCalculation'),
  createMobileOrder: post('createMobileOrder'),
  createQuasorMobileOrder: post<CapitalAnswer, { TransactionID?: string }>('createQuasorMobileOrder'),
  createQuasorChangePlanOrder: post<CapitalAnswer, ChangePlanOrderRequest>('createQuasorChangePlanOrder'),
  getExistingPlans: get('getExistingPlans'),
  getQuasorExistingPlans: get<Answer<{ SubscribedPlan?: SubscribedPlan[] | null } | null>>('getQuasorExistingPlans'),
  requestCOPReturnPlans: post<
    Answer<{ PrimaryPlans?: ChangeOfPlanOffering[] | null }>,
    { isContinue: 'NO' | 'YES'; MSISDN: string }
  >('requestCOPReturnPlans'),
  requestOrderBriefs: get<Answer<{ status?: boolean } | null>, { serviceNumber: string }>('requestOrderBriefs'),
};
