/*
 * Binds the back-end operations on a customer's services to the types of their bodies and answers.
 * Where `get` or `post` stands without type arguments, the defaults of those helpers decide what a
 * caller may pass and gets back. The mesh order is the one entry that calls `httpService`
 * directly. No entry keeps anything between calls, so a caller has to carry an `addressId` from
 * `submitMeshZpbAddress`, or a value picked from `getListOfValue`, into whatever needs it.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import type { Answer, CapitalAnswer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type { BillingRequest, MobileServicesRequest, ServicesResponse } from '@/services/types/accounts';
import type { AddonOrderBody, NewDeliveryAddress } from '@/services/types/addOns';
import type {
  AddOnPurchase,
  AddOnPurchaseResult,
  VoltiaLine,
  VoltiaOrder,
  VoltiaResult,
  VoltiaSubscription,
} from '@/services/types/lineServices';
import type { AddOnOfferings, AddOnOfferingsQuery } from '@/services/types/mobileLines';

/** A value that an address form offers. */
export interface ListedValue {
  /**
   * `getListOfValue` gives a list of these for one category at a time: address, state or street.
   */
  value: string;
}

/** Services of an account, top-ups, mesh Wi-Fi and plus-box orders, list of values, the subsidised-internet programme. */
export const serviceApi = {
  getServices: post<CapitalAnswer<ServicesResponse>, BillingRequest>('getServices'),
  getServicesV4: post('getServicesV4'),
  getServicesV5: post('getServicesV5'),
  getServicesV6: post<CapitalAnswer<ServicesResponse>, MobileServicesRequest>('getServicesV6'),
  getServicesV7: post('getServicesV7'),
  getTopupServices: get('getTopupServices'),
  requestBuyTopupServices: post('requestBuyTopupServices'),
  getQuasorTopupServices: post<CapitalAnswer<AddOnOfferings>, AddOnOfferingsQuery>('getQuasorTopupServices'),
  requestBuyQuasorTopupServices: post('requestBuyQuasorTopupServices'),
  requestBuy5gQuasorTopupServices: post<Answer<AddOnPurchaseResult>, AddOnPurchase>('requestBuy5gQuasorTopupServices'),
  submitMeshZpbAddress: post<Answer<{ addressId: string }>, NewDeliveryAddress>('submitMeshZpbAddress'),
  // Calls `postCustomTimeOut` itself, so changes to the `post` helper don't reach it. The type
  // promises a `Status` but not an `OrderNo`, so callers have to cope with an answer that has no
  // order number.
  submitMeshZpbOrder: (body: AddonOrderBody) =>
    httpService.postCustomTimeOut<Answer<{ Status: string; OrderNo?: string }>>(endpoints.submitMeshZpbOrder, body),
  getListOfValue: get<Answer<ListedValue[]>, { category: 'address' | 'state' | 'street' }>('getListOfValue'),
  getVoltiaSubscribe: get('getVoltiaSubscribe'),
  getVoltiaEligible: get<Answer<VoltiaResult>, VoltiaLine>('getVoltiaEligible'),
  setPrihatinRegister: post('setPrihatinRegister'),
  setPrihatinTermination: post('setPrihatinTermination'),
  getQuasorPrihatinSubscribe: get<Answer<VoltiaSubscription>, VoltiaLine>('getQuasorPrihatinSubscribe'),
  setQuasorPrihatinRegister: post<Answer<VoltiaResult>, VoltiaOrder>('setQuasorPrihatinRegister'),
  setQuasorPrihatinTermination: post<Answer<VoltiaResult>, VoltiaOrder>('setQuasorPrihatinTermination'),
};
