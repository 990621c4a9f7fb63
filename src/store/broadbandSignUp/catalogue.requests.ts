import { hasList, recordsOf } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { HomeAddonProduct } from '@/services/types/broadbandSignUp';
import { isTvPack, optionsOf, withoutCurrency } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  type Extras,
  getProductAddonFailed,
  getProductAddonStarted,
  getProductAddonSuccess,
  getProductListFailed,
  getProductListStarted,
  getProductListSuccess,
  setSelectedCallPlan,
  setSelectedDevice,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { amountOf } from '@/utils/price';
import { asText } from '@/utils/text';

const loadPlans = request({
  start: getProductListStarted,
  send: (query: { speed?: string }) => ostraHomeApi.getOstraHomeProductList(query),
  test: hasList,
  // A plan without a price is not offered.
  done: ({ response }) =>
    getProductListSuccess(
      recordsOf(response)
        .filter((plan) => optionsOf(plan).length > 0)
        .map((plan) => ({ ...plan, planId: asText(plan.planId) })),
    ),
  failed: () => getProductListFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  isPublic: true,
  isLatestOnly: true,
});

/** The plans of a speed in megabits; all of them for an empty one, or for none. */
export const getOstraHomeProductList = (speed?: string) => loadPlans(speed === undefined ? {} : { speed });

function extrasOf(catalogue: HomeAddonProduct[]): Extras {
  const extras: Extras = { idds: [], smartDevices: [], tvPacks: [] };
  for (const extra of recordsOf(catalogue)) {
    if (isTvPack(extra)) extras.tvPacks.push(extra);
    // A call plan may have no monthly fee.
    else if (extra.deviceOfferingGrp === 'IDD' && !extra.monthlyRc) extras.idds.push(extra);
    else if (amountOf(withoutCurrency(extra.monthlyRc)) === undefined) continue;
    else if (extra.deviceOfferingGrp === 'IDD') extras.idds.push(extra);
    else extras.smartDevices.push(extra);
  }
  return extras;
}

const loadCatalogueOfExtras = request({
  start: getProductAddonStarted,
  send: (query: { planId: string | null }) => ostraHomeApi.getProductAddOn(query),
  test: hasList,
  done: ({ response }) => getProductAddonSuccess(extrasOf(response)),
  failed: ({ status }) => getProductAddonFailed({ addOnNotAvailable: status === 404 }),
  isLatestOnly: true,
});

/** Loads what can be added to the chosen plan, and selects what a draft that was taken up holds of it. */
export const getOstraHomeProductAddon =
  (): AppThunk<Promise<{ smartDevices: HomeAddonProduct[] } | null>> => async (dispatch, getState) => {
    const outcome = await dispatch(loadCatalogueOfExtras({ planId: homeSignUpOf(getState()).selectedPlan }));
    if (!outcome.ok) {
      if (outcome.failure && outcome.failure.status !== 404) dialogBoxList('GENERIC_ERROR_DIALOG');
      return null;
    }
    const { smartDevices, idds } = extrasOf(outcome.answer.response);
    const { draftInfo } = homeSignUpOf(getState());
    const device = smartDevices.find(({ deviceId }) => deviceId && deviceId === draftInfo?.SmartDevices?.DeviceId);
    const callPlan = idds.find(({ packageId }) => packageId && packageId === draftInfo?.idd?.PlanId);
    if (device) dispatch(setSelectedDevice(device));
    if (callPlan) dispatch(setSelectedCallPlan(callPlan));
    return { smartDevices };
  };
