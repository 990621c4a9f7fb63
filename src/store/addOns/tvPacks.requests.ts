import { navigate } from '@/routes/navigate';
import { hasList, isNotRefused, recordsOf } from '@/services/answers';
import { type CustomerInfoEntry, campaignApi } from '@/services/api/campaignApi';
import type { AddonDevice, TvPackItem, TvPackOrder, TvPackQuery } from '@/services/types/addOns';
import { openServiceId } from '@/store/accounts/accountDetails';
import { hasOpenOrder } from '@/store/addOns/checkAddon.requests';
import {
  createOrderFailed,
  createOrderStarted,
  createOrderSuccess,
  currentPriceFound,
  getPersonalInfoFailed,
  getPersonalInfoStarted,
  getPersonalInfoSuccess,
  getTvPacksFailed,
  getTvPacksStarted,
  getTvPacksSuccess,
  type TvPackPurchase,
} from '@/store/addOns/tvPacks';
import { moeAnalyticsLog } from '@/store/analytics/engagement';
import { single } from '@/store/guards';
import { openChatbot } from '@/store/identity/profile.links';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { tellOfFailedOrder } from '@/store/ui/tellOfFailedOrder';
import { wholeRinggit } from '@/utils/price';
import { isPackNamed } from '@/utils/products/tvPackNames';

/** The list, and the price of the customer's own pack: from the list, else by its part number, if there is one. */
async function askForPacks({ partNumber, ...query }: TvPackQuery & { partNumber?: string }) {
  const list = await campaignApi.getTvPackList(query);
  if (!list) return undefined;
  const packs = recordsOf(list.response);
  const listed = packs.find((pack) => isPackNamed(pack, query.currentTvPack));
  if (listed || !partNumber || !isNotRefused(list)) return { ...list, packs, price: listed?.monthlyCommitment };
  const own = await campaignApi.getCurrentTvPack(partNumber);
  return own && { ...own, packs, price: own.response?.monthlyCommitment };
}

const loadTvPacks = request({
  start: getTvPacksStarted,
  send: askForPacks,
  test: isNotRefused,
  done: ({ packs }) => getTvPacksSuccess(packs),
  failed: () => getTvPacksFailed(),
  isLatestOnly: true,
});

/** Loads the packs on offer to somebody with this pack, or "All". Who has a skinny pack is offered the others too. */
export const getTvPackList =
  (currentTvPack: string, type?: 'Skinny Pack'): Load<TvPackItem[]> =>
  async (dispatch, getState) => {
    const { tvSkinnyPackEligibility, tvSkinnyPackPromoEligibility, tvPackDetails } = getState().tvPacks;
    const isSkinny = type === 'Skinny Pack';
    const outcome = await dispatch(
      loadTvPacks({
        currentTvPack,
        tvSkinnyPackEligibility: isSkinny || tvSkinnyPackEligibility,
        tvSkinnyPackPromoEligibility: isSkinny || tvSkinnyPackPromoEligibility,
        partNumber: tvPackDetails.ProductPartNumber,
      }),
    );
    if (!outcome.ok) return undefined;
    dispatch(currentPriceFound(outcome.answer.price ?? null));
    return outcome.answer.packs;
  };

type Choose = (entries: CustomerInfoEntry[]) => CustomerInfoEntry | undefined;

const loadPersonalInfo = request({
  start: getPersonalInfoStarted,
  async send(choose: Choose) {
    const answer = await campaignApi.getAddonServices({ category: 'smart device' });
    return answer && { ...answer, response: choose(recordsOf(answer.response)) };
  },
  test: (answer) => isNotRefused(answer) && Boolean(answer.response?.deliveryAddress),
  done: ({ response }) => response && getPersonalInfoSuccess(response),
  failed: () => getPersonalInfoFailed(),
  about: openServiceId,
});

/**
 * Loads whom and where an order for the current service is for. After a link there may be no such service: `orFirst`
 * takes the customer's first home then.
 */
export const getPersonalInfo =
  ({ orFirst = false } = {}): Load<CustomerInfoEntry> =>
  async (dispatch, getState) => {
    const number = getState().accounts.accountDetails.currentService.acctObj?.billingAccountNumber;
    const choose: Choose = (entries) =>
      entries.find((entry) => number && entry.billingAccountNumber === number) ?? (orFirst ? entries[0] : undefined);
    const outcome = await dispatch(loadPersonalInfo(choose));
    return outcome.ok ? outcome.answer.response : undefined;
  };

const askForFreeBox = request({
  send: () => campaignApi.getAddonProducts({ category: 'FREEZPB' }),
  test: (answer) => answer.code === 200 && hasList(answer),
});

/** The box that comes with a customer's first pack. */
export const getFreeBox = (): Load<AddonDevice> => async (dispatch) => {
  const outcome = await dispatch(askForFreeBox());
  return outcome.ok ? recordsOf(outcome.answer.response)[0] : undefined;
};

function toOrder({ customer, pack }: TvPackPurchase): TvPackOrder {
  // A pack has no device to be paid, unless it says so.
  const price = String(wholeRinggit(pack.devicePrice) || 0);
  return {
    addressId: customer.deliveryAddress.addressId,
    billingAccountNo: customer.encryptedBillingAccountNo,
    accountNo: customer.customerAccountNo,
    deviceName: pack.deviceName,
    partnerId: pack.partnerId,
    devicePrice: price,
    totalQuantity: 1,
    category: 'tvpack',
    purchasePrice: price,
    leasingType: 'Lease to Own',
    name: customer.name,
    contactNo: customer.contactNo,
    email: customer.email,
    contactId: customer.contactId,
    contractTerm: pack.contractTerm,
    defaultAddress: true,
    billingAddress: customer.billingAddress,
    monthlyCommitment: pack.monthlyCommitment,
  };
}

const createOrder = request({
  start: createOrderStarted,
  send: (purchase: TvPackPurchase) => campaignApi.requestCreateOrderTvPack(toOrder(purchase)),
  test: (answer) => isNotRefused(answer) && Boolean(answer.response?.OrderNo),
  done: ({ response }, purchase) => createOrderSuccess(response, purchase),
  failed: () => createOrderFailed(),
  isSingle: true,
});

const TV_LOGIN_TAKEN = 409;

/** Orders a pack, and shows the order or what went wrong. */
export const requestCreateOrderTvPack = single(
  (customer: CustomerInfoEntry, pack: TvPackItem, isFreeBoxOffer = false): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const outcome = await dispatch(createOrder({ customer, pack }));
      if (!outcome.ok) {
        if (outcome.failure?.status === TV_LOGIN_TAKEN) dialogBoxList('ERROR_ORX_LOGIN_ID_EXISTED', openChatbot);
        else if (outcome.failure) {
          const stands = hasOpenOrder(customer.encryptedBillingAccountNo);
          await dispatch(tellOfFailedOrder(stands, 'DEVICE_PENDING_ORDER_ERROR'));
        }
      } else if (isFreeBoxOffer) {
        dispatch(moeAnalyticsLog({ id: 'TV02', screenName: 'TvPackFreeZpbStatus' }));
        navigate('TvPackFreeZpbStatus', { tvpack: pack.deviceName });
      } else {
        dispatch(moeAnalyticsLog({ id: 'TV01', screenName: 'TvpackStatus' }));
        navigate('TvpackStatus');
      }
    },
);
