import { FREE_BOX } from '@/config/addOns/addonCategories';
import { hasList, isNotRefused, listOf, recordsOf, withoutNulls } from '@/services/answers';
import { type CustomerInfoEntry, campaignApi } from '@/services/api/campaignApi';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { toAddonService, toDeliveredService } from '@/store/addOns/addonService';
import {
  getAddonDevicesFailed,
  getAddonDevicesStarted,
  getAddonDevicesSuccess,
  getAddonServicesFailed,
  getAddonServicesStarted,
  getAddonServicesSuccess,
  getAddonSubscribedFailed,
  getAddonSubscribedStarted,
  getAddonSubscribedSuccess,
} from '@/store/addOns/getAddon';
import { setSelectedService } from '@/store/addOns/setAddon';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { forSale } from '@/utils/products/addOns';

/** Loads what an account has besides its plan, and what of television it may take. */
export const getAddonSubscribed = request({
  start: getAddonSubscribedStarted,
  send: ({ id }: AccountCard) => campaignApi.subscribedAddons({ billingAccountNo: id }),
  test: ({ status, response }) => status?.type === 'OK' && Boolean(response),
  done: ({ response }) => getAddonSubscribedSuccess({ ...response, subscribeAddon: listOf(response.subscribeAddon) }),
  failed: getAddonSubscribedFailed,
  about: openAccountNumber,
});

/** Loads the devices that an offer sells. */
export const getAddonDevices = request({
  start: getAddonDevicesStarted,
  send: (category: string) => campaignApi.getAddonProducts({ category }),
  test: isNotRefused,
  done: ({ response }, category) => getAddonDevicesSuccess({ category, devices: forSale(recordsOf(response)) }),
  failed: (failure, category) => getAddonDevicesFailed({ category, failure }),
  isLatestOnly: true,
});

/** Without one nothing can be ordered for a service. */
const hasAddress = ({ deliveryAddress }: CustomerInfoEntry) => Boolean(deliveryAddress);

const loadServices = request({
  start: getAddonServicesStarted,
  send: (category: string | undefined) => campaignApi.getAddonServices({ category }),
  test: (answer) => hasList(answer) && (answer.response.length === 0 || answer.response.some(hasAddress)),
  done: ({ response }, category) =>
    getAddonServicesSuccess(category === FREE_BOX ? [] : withoutNulls(response).filter(hasAddress).map(toAddonService)),
  failed: getAddonServicesFailed,
  isLatestOnly: true,
});

/**
 * That of the account whose offer is open, if the box is offered to it. The page of every account has a card for the
 * box: the offer of another account must not stand in.
 */
function freeBoxService(entries: CustomerInfoEntry[], { persist, addon }: RootState) {
  const account = addon.setAddon.selectedAddon?.userBillingAccountNo;
  const isOffered = persist.greetings.offer.offerData.some(
    (offer) => offer.campaignCategory === FREE_BOX && offer.userBillingAccountNo === account,
  );
  return isOffered ? entries.findLast((entry) => entry.billingAccountNumber === account) : undefined;
}

/**
 * Loads the customer's services that can take an add-on of a category. The free box leaves no choice: its service is
 * selected instead, or none when none fits.
 */
export const getAddonServices =
  (category?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (category === FREE_BOX) dispatch(setSelectedService({}));
    const outcome = await dispatch(loadServices(category));
    const service = category === FREE_BOX && outcome.ok && freeBoxService(outcome.answer.response, getState());
    if (service) dispatch(setSelectedService(toDeliveredService(service)));
  };
