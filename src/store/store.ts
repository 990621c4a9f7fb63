import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { accountDetails } from '@/store/accounts/accountDetails';
import { addon } from '@/store/accounts/addon';
import { cacheState } from '@/store/accounts/cacheState';
import { details } from '@/store/accounts/details';
import { nonOwnerAccount } from '@/store/accounts/edit/nonOwnerAccount';
import { favourite } from '@/store/accounts/favourite';
import { internetUsage } from '@/store/accounts/internetUsage';
import { changePlan } from '@/store/accounts/plan/changePlan';
import { activities } from '@/store/activity/activities';
import { checkAddon } from '@/store/addOns/checkAddon';
import { frel } from '@/store/addOns/frel';
import { getAddon } from '@/store/addOns/getAddon';
import { lovAddon } from '@/store/addOns/lovAddon';
import { setAddon } from '@/store/addOns/setAddon';
import { tvPacks } from '@/store/addOns/tvPacks';
import { firebase } from '@/store/analytics/firebase';
import { trace } from '@/store/analytics/trace';
import { tabro } from '@/store/bills/tabro';
import { tabroCache } from '@/store/bills/tabroCache';
import { order } from '@/store/broadbandSignUp/order';
import { ostraHome } from '@/store/broadbandSignUp/ostraHome';
import { address } from '@/store/broadbandSignUp/places/address';
import { pagination } from '@/store/broadbandSignUp/places/pagination';
import { smartMap } from '@/store/broadbandSignUp/places/smartMap';
import { apilog } from '@/store/core/apilog';
import { appVersion } from '@/store/core/appVersion';
import { deeplink } from '@/store/core/deeplink';
import { deviceInfo } from '@/store/core/deviceInfo';
import { nav } from '@/store/core/nav';
import { network } from '@/store/core/network';
import { report } from '@/store/core/report';
import { screenMaintenance } from '@/store/core/screenMaintenance';
import { tutorial } from '@/store/core/tutorial';
import { version } from '@/store/core/version';
import { tvApps } from '@/store/entertainment/tvApps';
import { registerStore } from '@/store/getStore';
import { greetings } from '@/store/home/greetings';
import { promotions } from '@/store/home/promotions';
import { quickLinks } from '@/store/home/quickLinks';
import { forceAction } from '@/store/identity/forceAction';
import { profile } from '@/store/identity/profile';
import { notification } from '@/store/messages/notification';
import { notificationMoe } from '@/store/messages/notificationMoe';
import { notificationOneSignal } from '@/store/messages/notificationOneSignal';
import { managePlan } from '@/store/mobileLines/cart/managePlan';
import { verdoRegisterProfile } from '@/store/mobileLines/checkout/registerProfile';
import { deviceAddOn } from '@/store/mobileLines/device/deviceAddOn';
import { postpaidCOP } from '@/store/mobileLines/plan/postpaidCOP';
import { simCard } from '@/store/mobileLines/simCard/simCard';
import { voltia } from '@/store/mobileLines/subsidy/voltia';
import { addSupplementaryLines } from '@/store/mobileLines/supplementary/addSupplementaryLines';
import { supplementaryLine } from '@/store/mobileLines/supplementary/supplementaryLine';
import { topupProducts } from '@/store/mobileLines/topUp/topupProducts';
import { verdo } from '@/store/mobileLines/verdo';
import { ostraManagePlan } from '@/store/mobileSignUp/managePlan';
import { ostra } from '@/store/mobileSignUp/ostra';
import { ostraRegisterProfile } from '@/store/mobileSignUp/registerProfile';
import { campaign } from '@/store/offers/campaign';
import { microsite } from '@/store/offers/microsite';
import { offer } from '@/store/offers/offer';
import { autoPayForm } from '@/store/payments/autopay/autoPayForm';
import { autopayIpay88 } from '@/store/payments/autopay/autopayIpay88';
import { paymentGlobal } from '@/store/payments/global';
import { openedPayments } from '@/store/payments/opened';
import { paymentGateway } from '@/store/payments/paymentGateway';
import { paymentNonOwner } from '@/store/payments/paymentNonOwner';
import { paymentOwner } from '@/store/payments/paymentOwner';
import { rehydrated } from '@/store/persist/actions';
import { restored, startPersisting } from '@/store/persist/restore';
import { personalizedrewards } from '@/store/rewards/personalizedrewards';
import { points } from '@/store/rewards/points';
import { rebate } from '@/store/rewards/rebate';
import { rewards } from '@/store/rewards/rewards';
import { chat } from '@/store/support/chat';
import { movingHome } from '@/store/support/movingHome';
import { ticket } from '@/store/support/ticket';
import { wifi } from '@/store/support/wifi';
import { app } from '@/store/ui/app';
import { theme } from '@/store/ui/theme';
import { emptied, type Occasion, userDataEmptied } from '@/store/userData';
import { userDataResets } from '@/store/userDataResets';

/** The only state that survives a restart. */
const persist = combineReducers({
  // core
  tutorial,
  appVersion,
  theme,
  deviceInfo,
  // identity
  profile,
  forceAction,
  // analytics
  trace,
  // messages
  notification,
  notificationMoe,
  // accounts
  cacheState,
  // bills
  tabro: tabroCache,
  // payments
  openedPayments,
  // home
  greetings,
  quickLinks,
  // rewards
  points,
  personalizedrewards,
});

/** Each slice needs its row in `userDataResets`. */
const reducers = {
  // core
  app,
  // A second copy that nothing reads.
  appV2: app,
  persist,
  network,
  report,
  version,
  nav,
  apilog,
  screenMaintenance,
  deeplink,
  // analytics
  analytics: combineReducers({ firebase }),
  // messages
  notification: combineReducers({ notificationOneSignal }),
  // accounts
  accounts: combineReducers({
    details,
    accountDetails,
    nonOwnerAccount,
    favourite,
    addon,
    changePlan,
    autoPayForm,
    // mobileLines
    deviceAddOn,
    postpaidCOP,
    addSupplementaryLines,
    supplementaryLine,
    registerProfile: verdoRegisterProfile,
    topupProducts,
    simCard,
    // support
    movingHome,
  }),
  internetUsage,
  // bills
  tabro,
  // payments
  payment: combineReducers({ paymentGateway, paymentNonOwner, paymentOwner, global: paymentGlobal, autopayIpay88 }),
  // home
  happenings: combineReducers({ promotions }),
  // offers
  campaign: combineReducers({ campaign, microsite }),
  offer,
  // rewards
  // The points are read from their saved copy alone.
  rewards: combineReducers({ rewards, points, rebate }),
  // activity
  activities,
  // mobileLines
  verdo: combineReducers({ verdo, managePlan }),
  voltia,
  // mobileSignUp
  ostra: combineReducers({
    ostra,
    managePlan: ostraManagePlan,
    registerProfile: ostraRegisterProfile,
    // broadbandSignUp
    smartMap,
  }),
  // broadbandSignUp
  ostraHome: combineReducers({ ostraHome, address, order }),
  pagination,
  // addOns
  addon: combineReducers({ lovAddon, checkAddon, getAddon, setAddon }),
  tvPacks,
  frel,
  // entertainment
  tvApps,
  // support
  chat,
  ticket: combineReducers({ ticket }),
  maps: combineReducers({ wifi }),
};

const slices = combineReducers(reducers);

export type RootState = ReturnType<typeof slices>;

type Reducers = typeof reducers;

/** A key of the state holds one slice, or a group of them. */
type Mount<Key extends keyof Reducers> = Reducers[Key] extends { getInitialState: unknown }
  ? [Key, RootState[Key]]
  : { [Name in keyof RootState[Key]]: [`${Key}.${Name & string}`, RootState[Key][Name]] }[keyof RootState[Key]];

/** The state of every slice under its path: "network", "accounts.details". */
export type Slices = {
  [Entry in { [Key in keyof Reducers]: Mount<Key> }[keyof Reducers] as Entry[0] & string]: Entry[1];
};

const emptiedAt = (occasion: Occasion, state: RootState): RootState =>
  emptied(state, slices(undefined, userDataEmptied(occasion)), occasion, userDataResets);

export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState => {
  const next = slices(state, action);
  if (userDataEmptied.match(action)) return emptiedAt(action.payload, next);
  if (!rehydrated.match(action)) return next;
  const withSaved = { ...next, persist: restored(next.persist, action.payload) };
  return withSaved.persist.profile.token ? withSaved : emptiedAt('savedCopies', withSaved);
};

export const makeStore = () =>
  configureStore({
    reducer: rootReducer,
    // The state holds the actions of dialogs, and long lists that are not worth walking at every dispatch.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export type AppStore = ReturnType<typeof makeStore>;
export type AppDispatch = AppStore['dispatch'];
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const store = makeStore();
registerStore(store);
void startPersisting(store);
