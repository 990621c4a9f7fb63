import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { setDraftInfo, setSelectedAddOn, setSelectedAddOnTvPack } from '@/store/broadbandSignUp/choices';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { type GuestUser, saveGuestUser, setSelectedPlanToBuy } from '@/store/broadbandSignUp/ostraHome.actions';
import { saveInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { store } from '@/store/store';

// The steps of a sign-up for home broadband, for tests that begin in its middle. They work on the store that is open.

/** Plans of the development operator. */
export const homePlans = {
  /** RM 99. */
  plain: '100Mbps-CONS-HSBB',
  /** RM 129; its options add RM 15 and RM 70. */
  withOptions: '300Mbps-CONS-HSBB',
  /** RM 159. */
  withTvPacks: '500Mbps-CONS-HSBB',
};

/** The customer has taken a plan from the list and chosen a flat. */
export async function chooseHomePlan(id: string): Promise<void> {
  await store.dispatch(getOstraHomeProductList(''));
  const index = homeSignUpOf(store.getState()).productList?.findIndex(({ planId }) => planId === id) ?? -1;
  store.dispatch(setSelectedPlanToBuy(id, index));
  store.dispatch(setSelectedAddOn(0, index));
  store.dispatch(setSelectedAddOnTvPack(0, index));
  chooseFlat();
  store.dispatch(setDraftInfo());
}

export function chooseFlat(): void {
  const flat = { houseNo: 'B-11-02', floor: '11', street: 'Jalan Kenanga', area: 'Residensi Sastria' };
  const town = { postcode: '46200', city: 'Petaling Jaya', state: 'SELANGOR' };
  store.dispatch(saveInstallationAddress({ ...flat, ...town, addressSource: 'GRN' }));
}

/** The form of personal details was saved: with the demo customers' own number, unless told otherwise. */
export function fillInApplicant(typed: Partial<GuestUser> = {}): void {
  store.dispatch(saveGuestUser({ ...homeSignUpOf(store.getState()).guestUser, phoneNumber: '0123456789', ...typed }));
}
