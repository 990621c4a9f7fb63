import type { Answer, CapitalAnswer } from '@/services/answers';
import { get, post } from '@/services/operation';
import type {
  HomeAddonProduct,
  HomeDraftOrder,
  HomeOrderKey,
  HomeOrderRequest,
  HomePlan,
  OrderRating,
  RatingStatus,
  SentTac,
  TacVerification,
} from '@/services/types/broadbandSignUp';
import type { PremisesAnswer, PremisesQuery } from '@/services/types/premises';

/** Home broadband sign-up channel. */
export const ostraHomeApi = {
  requestOstraHomeTac: post<CapitalAnswer<SentTac>, { MobileNumber: string }>('requestOstraHomeTac'),
  verifyOstraHomeTac: post<CapitalAnswer<TacVerification>, { TacCode: string; MobileNumber: string }>(
    'verifyOstraHomeTac',
  ),
  getJwtToken: get<{ token?: string }>('getJwtToken'),
  getOstraHomeProductList: get<Answer<HomePlan[]>, { speed?: string }>('getOstraHomeProductList'),
  getProductAddOn: get<Answer<HomeAddonProduct[]>, { planId: string | null }>('getProductAddOn'),
  getAddressFromSolr: get<PremisesAnswer, PremisesQuery>('getAddressFromSolr'),
  ostraHomeCreateOrder: post<Answer<{ OrderId?: string } | undefined>, HomeOrderRequest>('ostraHomeCreateOrder'),
  getDraftOrder: get<Answer<HomeDraftOrder>>('getDraftOrder'),
  deleteOstraHomeDraftOrder: post<Answer, HomeOrderKey>('deleteOstraHomeDraftOrder'),
  beforeSubmitTnpsRating: post<Answer, RatingStatus>('beforeSubmitTnpsRating'),
  submitTnpsRating: get<Answer, OrderRating>('submitTnpsRating'),
};
