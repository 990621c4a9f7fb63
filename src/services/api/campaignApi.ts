/*
 * Gathers calls that reach different hosts in different ways. Members built by get or post name an
 * operation, while the written-out ones build or pick an address themselves and hand it to
 * httpService, as XML or as a plain request. For add-on orders, the types suggest the path:
 * getAddonServices gives the service entries, whose account number and service id serve as inputs
 * to the eligibility, stock and appointment calls. Replies from the feeds have no answer wrapper,
 * unlike most of the operations.
 */
import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import { URL } from '@/config/backEnd/url';
import { scratchAndWin } from '@/config/offers/scratchAndWin';
import type { Answer, CapitalAnswer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type { DeviceOrderStatus } from '@/services/types/activity';
import type {
  AccessNetwork,
  AddonAppointmentRequest,
  AddonDevice,
  AddonEligibility,
  AddonServiceAddress,
  EligibilityQuery,
  InstallationSlotRequest,
  OrderReviewResponse,
  StockReservation,
  StockReservationRequest,
  StockStatus,
  TvPackItem,
  TvPackOrder,
  TvPackQuery,
  TvPackReceipt,
} from '@/services/types/addOns';
import type { MoreForYouEntry } from '@/services/types/home';
import type {
  AddonCampaignEntry,
  CampaignOffer,
  CampaignQuestion,
  CampaignSurvey,
  CustomerContracts,
  EligibilityEntry,
  FunContent,
  MicrositeDocument,
  SpecialContentItem,
} from '@/services/types/offers';
import type { LoginIdCheck } from '@/services/types/streaming';
import type { FrelWebformRequest, WebFormAnswer } from '@/services/types/webForms';
import type { SubscribedAddon } from '@/utils/products/addOns';

/** One of the customer's fibre services, with what an order for it needs. */
export interface CustomerInfoEntry extends AccessNetwork {
  billingAccountNumber: string;
  /**
   * Plain text to the compiler, just like billingAccountNumber, so passing one where the other is
   * expected raises no type error.
   */
  encryptedBillingAccountNo: string;
  customerAccountNo: string;
  contactId: string;
  name: string;
  contactNo: string;
  email: string;
  serviceId: string;
  planName: string;
  /**
   * May be absent, unlike deliveryAddress, which is required and has a type of its own.
   */
  billingAddress?: string;
  deliveryAddress: AddonServiceAddress;
}

/** What a fibre account has besides its plan, and what of television it may take. */
export interface SubscribedAddonsResponse {
  subscribeAddon: SubscribedAddon[];
  /**
   * Absent when the reply carries no pack, so test it before reading a field. The eligibility
   * flags below stand outside it and are declared present either way.
   */
  tvPackDetails?: {
    ProductName: string;
    ProductPartNumber: string;
    ProductType: string;
    Status: string;
    Type: string;
    /**
     * Dates arrive as text whose format the type does not fix; parse them before comparing or
     * sorting.
     */
    InstallDate: string;
    StartDate: string;
  };
  /**
   * Five separate flags: nothing in the type ties them together, so more than one may be true, or
   * none.
   */
  tvPackSubscribeEligibility: boolean;
  tvPackUpgradeEligibility: boolean;
  tvPackSwapEligibility: boolean;
  tvSkinnyPackEligibility: boolean;
  tvSkinnyPackPromoEligibility: boolean;
}

/** Campaigns, offer feeds, add-on products and orders, TV packs, microsite, cloud gaming. */
export const campaignApi = {
  // The two parts are joined as they stand, with no slash added, so one of them must bring it: "a"
  // and "b" give "ab", not "a/b". The result is typed as text, leaving any parsing to the caller.
  getCampaigns: () => httpService.getXML<string>(environment.baseWhatsNewURL + endpoints.getCampaigns),
  // Uses the getOfferData endpoint despite the member's name, and declares an array of offers
  // rather than text.
  getCampaignData: () => httpService.getXML<CampaignOffer[]>(environment.baseWhatsNewURL + endpoints.getOfferData),
  getMicrositeContent: () =>
    httpService.getXML<MicrositeDocument>(environment.baseWhatsNewURL + endpoints.getMicrositeContent),
  // Takes its host from the Drupal settings and its path from the scratchAndWin settings, not from
  // baseWhatsNewURL and endpoints as the calls above do.
  getScratchAndWinScript: () => httpService.getXML<string>(URL.drupalHostname + scratchAndWin.script),
  getMoreForYouCampaign: () => httpService.get<MoreForYouEntry[]>(URL.drupal.moreForYouCampaign),
  // Typed unknown, so a caller must check the shape before reading anything from it.
  getPersonalizedMessage: () => httpService.get<unknown>(URL.drupal.personalizedMessage),
  getCampaignQuestion: post<CapitalAnswer<CampaignQuestion[]>, object>('getCampaignQuestion'),
  requestCampaignSubmitSurvey: post<CapitalAnswer, CampaignSurvey>('requestCampaignSubmitSurvey'),
  getCampaignPlanRedeemList: get<CapitalAnswer<CustomerContracts>>('getCampaignPlanRedeemList'),
  campaignCheckEligible: post<CapitalAnswer<{ CampaignEligibilityList?: EligibilityEntry[] }>, { Action: string }>(
    'campaignCheckEligible',
  ),
  getSpecialContent: get<Answer<SpecialContentItem[]>>('getSpecialContent'),
  getFunZelvoContent: get<Answer<FunContent>>('getFunZelvoContent'),
  getAddonProducts: get<Answer<AddonDevice[] | undefined>, { category: string; serviceId?: string }>(
    'getAddonProducts',
  ),
  subscribedAddons: get<Answer<SubscribedAddonsResponse>, { billingAccountNo: string }>('subscribedAddons'),
  getAddonServices: get<Answer<CustomerInfoEntry[]>, { category?: string }>('getAddonServices'),
  getAddonCampaign: get<Answer<AddonCampaignEntry[]>>('getAddonCampaign'),
  getAddonEligible: get<Answer<AddonEligibility>, EligibilityQuery>('getAddonEligible'),
  getAddonOpenOrder: get<Answer<{ violateBusinessRule: boolean }>, { billingAccountNo: string; category: string }>(
    'getAddonOpenOrder',
  ),
  checkSmartDeviceStock: get<Answer<StockStatus | undefined>, { itemSku: string }>('checkSmartDeviceStock'),
  reserveSmartDeviceStock: post<Answer<StockReservation>, StockReservationRequest>('reserveSmartDeviceStock'),
  retrieveAddonAppointmentSlots: post<
    CapitalAnswer<{ Response?: { OrderReviewResponse?: OrderReviewResponse } }>,
    InstallationSlotRequest
  >('retrieveAddonAppointmentSlots'),
  createAddonAppointment: post<
    CapitalAnswer<{ ReplyHeader?: { activityId?: string } } | undefined>,
    AddonAppointmentRequest
  >('createAddonAppointment'),
  getDeviceAddonOrderStatus: get<Answer<DeviceOrderStatus>, { orderId?: string; siebelOrderId: string }>(
    'getDeviceAddonOrderStatus',
  ),
  getTvPackList: get<Answer<TvPackItem[] | undefined>, TvPackQuery>('getTvPackList'),
  // The id becomes part of the path, so it is encoded to stay a single segment: "A/1 2" turns into
  // "A%2F1%202". Unencoded, its slash would start another segment.
  getCurrentTvPack: (id: string) =>
    httpService.get<Answer<TvPackItem | undefined>>(`${endpoints.getCurrentTvPack}/${encodeURIComponent(id)}`),
  requestCreateOrderTvPack: post<Answer<TvPackReceipt>, TvPackOrder>('requestCreateOrderTvPack'),
  requestCloudGaming: post<WebFormAnswer, FrelWebformRequest>('requestCloudGaming'),
  getTvAppsVerify: post<object, LoginIdCheck>('getTvAppsVerify'),
  getTvAppsProductCatalog: get('getTvAppsProductCatalog'),
};
