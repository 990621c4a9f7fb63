/*
 * Binds the account operations to callable members: the helpers get, getOwned and post run once,
 * as the module loads, each with an operation name and, mostly, the types of the answer and the
 * request. The types vanish at run time, so a reply that differs from them passes here unnoticed.
 * Member and operation names can differ: getFavouriteAccountHome uses getHomeInfo,
 * requestListOfBank uses getListOfBank, and renaming the string changes what is called. A one-time
 * code takes two calls: requestTacNumber gets a phone number and a context, while verifyTacNumber
 * is given an Id and Part2, not the phone number.
 */
import type { Answer, CapitalAnswer } from '@/services/answers';
import { get, getOwned, post } from '@/services/operation';
import type {
  AccountSettingsRequest,
  AccountSettingsResponse,
  AddOnRequest,
  AddOnResponse,
  BillingProfileCase,
  BillingProfileResponse,
  BillingProfileUpdate,
  FavouriteAccountRequest,
  PhoneSettingsRequest,
  RoamingEligibilityAnswer,
  RoamingEligibilityRequest,
  SentCode,
  SimDetails,
  VerifiedAccount,
} from '@/services/types/accountChanges';
import type { AccountListResponse, FavouriteAccountEntry } from '@/services/types/accounts';
import type { AutopayBank } from '@/services/types/autopay';

/**
 * Shared by getAccountMainV3, getAccountMainV6 and getFinalAccount, so a change to this shape
 * reaches the code behind all three. The first two are built with getOwned and the last with get,
 * so the same answer type does not mean the same way of calling. getAccountMain passes no types
 * and gets whatever defaults the helper declares.
 */
type AccountListAnswer = CapitalAnswer<AccountListResponse>;

/** The number under which the operator's staff look after the change. */
type ProfileUpdateAnswer = CapitalAnswer<{ SRNumber: string }>;

/** Account lists, billing profile, favourite account, add-ons, phone settings, non-owner accounts, one-time codes. */
export const accountApi = {
  getAccountMain: get('getAccountMain'),
  getAccountMainV3: getOwned<AccountListAnswer>('getAccountMainV3'),
  getAccountMainV6: getOwned<AccountListAnswer>('getAccountMainV6'),
  getBillingProfile: post<
    CapitalAnswer<BillingProfileResponse>,
    { RetrieveBillingProfileRequest: { BillingAccountNo: string } }
  >('retrieveBillingProfile'),
  getNonOwnerAccountManageVerification: get<
    CapitalAnswer<{ Verification: boolean; Details?: VerifiedAccount }>,
    { accountNumber: string; accountLabel: string; Relationship: string }
  >('getNonOwnerAccountManageVerification'),
  getFavouriteAccountV2: get<Answer<FavouriteAccountEntry[]>>('getFavouriteAccount'),
  getFavouriteAccountHome: get<
    Answer<{ favoriteAccount?: { billingAccountNo: string } }>,
    { category: 'FAVORITEACCOUNT' }
  >('getHomeInfo'),
  setFavouriteAccountV2: post<Answer, FavouriteAccountRequest>('setFavouriteAccount'),
  requestUpdateBillingEmail: post<ProfileUpdateAnswer, BillingProfileUpdate>('requestUpdateBillingEmail'),
  requestUpdateBillingContactNumber: post<ProfileUpdateAnswer, BillingProfileUpdate>(
    'requestUpdateBillingContactNumber',
  ),
  requestUpdateBillingAddress: post<ProfileUpdateAnswer, BillingProfileUpdate>('requestUpdateBillingAddress'),
  requestUpdateBillingProfile: post<Answer<{ caseId: string }>, BillingProfileCase>('requestUpdateBillingProfile'),
  requestUpdateAddOn: post('requestUpdateAddOn'),
  requestPhoneSettings: post<CapitalAnswer, PhoneSettingsRequest>('requestPhoneSettings'),
  requestQuasorPhoneSettings: post<Answer<{ RetrieveSimDetailsResponse: SimDetails }>, { CCID: string }>(
    'requestQuasorPhoneSettings',
  ),
  requestIREligibility: post('requestIREligibility'),
  requestNonOwnerAccount: post<CapitalAnswer<AccountSettingsResponse>, AccountSettingsRequest>(
    'requestNonOwnerAccount',
  ),
  requestListOfBank: get<CapitalAnswer<AutopayBank[]>>('getListOfBank'),
  requestTacNumber: post<CapitalAnswer<SentCode>, { PhoneNumber: string; Context: string }>('requestTacNumber'),
  verifyTacNumber: post<CapitalAnswer<{ Status: boolean }>, { Id: string; Part2: string }>('verifyTacNumber'),
  requestActivateQuasorAddOn: post<CapitalAnswer<AddOnResponse>, AddOnRequest>('requestActivateQuasorAddOn'),
  requestDeactivateQuasorAddOn: post<CapitalAnswer<AddOnResponse>, AddOnRequest>('requestDeactivateQuasorAddOn'),
  requestQuasorIREligibility: post<RoamingEligibilityAnswer, RoamingEligibilityRequest>('requestQuasorIREligibility'),
  getFinalAccount: get<AccountListAnswer>('getFinalAccount'),
};
