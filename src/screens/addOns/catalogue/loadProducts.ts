import { addonCategoryOf, FREE_BOX, MESH_6 } from '@/config/addOns/addonCategories';
import type { CommonPageType } from '@/config/commonPages';
import { firstErrorText } from '@/services/answers';
import type { AddonDevice, StockStatus } from '@/services/types/addOns';
import { mayHaveMesh6 } from '@/store/addOns/checkAddon';
import { checkSmartDeviceStock, getAddonEligibleProduct } from '@/store/addOns/checkAddon.requests';
import { setSelectedAddonService } from '@/store/addOns/setAddon.requests';
import type { AppThunk, RootState } from '@/store/store';

/** Without a status the stock did not answer. */
export type ListedDevice = AddonDevice & { stockAvailable?: StockStatus };

/** The devices to show, the page that says why there are none, or a failure that is worth another try. */
export type Products = ListedDevice[] | { pageType: CommonPageType; message?: string } | 'failed';

const TECHNICAL_ISSUE =
  'We have encountered a technical issue. Any inconvenience caused is regretted, please try again\u00a0later';

/** The card on a service's page knows too little of it for an order: the list of services has the rest. */
const completeService = (): AppThunk => (dispatch, getState) => {
  const { setAddon, getAddon } = getState().addon;
  const { addressId, encryptedBillingAccountNo, contactId, billingAccountNo } = setAddon.selectedService;
  if (addressId && encryptedBillingAccountNo && contactId) return;
  const listed = getAddon.services.find((service) => service.billingAccountNo === billingAccountNo);
  dispatch(setSelectedAddonService({ ...setAddon.selectedService, ...listed }));
};

function whyNone(state: RootState, category: string): Products {
  const { addonEligible, addonEligibleError, errorMsg } = state.addon.checkAddon;
  const isTurnedAway = addonEligible === false && !mayHaveMesh6(state);
  if (addonEligibleError && addonCategoryOf(category).isSmart) {
    if (typeof errorMsg === 'object' && firstErrorText(errorMsg?.data) && addonEligible !== false) return 'failed';
    return { pageType: 'cbprServiceTenure', message: (typeof errorMsg === 'string' && errorMsg) || TECHNICAL_ISSUE };
  }
  if (isTurnedAway) return { pageType: 'isNotEligibleAddon' };
  return { pageType: category === 'MESH' ? 'isMeshAddOnNotAvailable' : 'isAddOnNotAvailable' };
}

/** What the selected service may order of a category. Smart devices come only once the stock has answered for all. */
export const loadProducts =
  (category: string): AppThunk<Promise<Products>> =>
  async (dispatch, getState) => {
    dispatch(completeService());
    const { spelling, isSmart } = addonCategoryOf(category);
    if (!spelling.products) return { pageType: 'isAddOnNotAvailable' };
    const { billingAccountNo = '', serviceName } = getState().addon.setAddon.selectedService;
    const devices = await dispatch(
      getAddonEligibleProduct({
        category: (category === 'MESH' && mayHaveMesh6(getState()) ? MESH_6.spelling : spelling).products,
        billingAccountNo,
        serviceId: category === FREE_BOX ? undefined : serviceName,
      }),
    );
    if (!devices?.length) return whyNone(getState(), category);
    return Promise.all(
      devices.map(async (device) => ({
        ...device,
        stockAvailable: isSmart ? await dispatch(checkSmartDeviceStock(device.partnerId)) : 'Available',
      })),
    );
  };
