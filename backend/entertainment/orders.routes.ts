/*
 * Checks login ids and takes orders to activate or switch apps. Both kinds of order match the
 * client's items against offers from the catalogue through `offerFor`, and refuse before they
 * change anything. An activation hands its changes to `streaming.order` as a callback, while a
 * switch is applied directly. Neither is taken while the household has an open order.
 */
import type { StreamingAppOrderItem } from '@/services/types/streaming';
import type { Account } from '../accounts/accounts';
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { bundleOfAccount, type Offer, offersOf, partners, productIdOf, SWAP_PLAN, takesLoginId } from './catalogue';
import { maySwitch } from './heldApps';
import { onHousehold } from './onHousehold';
import { alaCarteFor, appOf, isRunning } from './streaming';

const pending = refuse(409, 'Account Has Pending Activation Order');
const notOnOffer = refuse(422, 'This app is not on offer, or does not take this login id');

/** What an item of an order stands for. Product and price are the catalogue's, whatever else the item says. */
function offerFor(item: Partial<StreamingAppOrderItem> | null, offers: Offer[], account: Account) {
  const offer = offers.find((known) => productIdOf(known) === item?.ottProductId);
  // The product id and the merchant number must agree, so `P2-VIEWLO` passes with 31 but not with
  // 32.
  const isGood = offer && partners[offer.partner].merchant === item?.ottMerchantId;
  const loginId = item?.ottUserId;
  return isGood && takesLoginId(item?.ottMerchantId, loginId, account) ? { offer, loginId } : undefined;
}

/** Login ids, and the orders that start streaming apps. */
export const streamingOrderRoutes: Routes = {
  getTvAppsVerify: onHousehold((_, { account, body }) =>
    takesLoginId(body.ottMerchantId, body.ottUserId, account) ? ok(null) : refuse(409, 'This login id is not free'),
  ),

  requestTvAppsActivation: onHousehold((household, { account, body, operator: { streaming, newReference } }) => {
    if (household.openOrder) return pending;
    // Apps in `waitsAtPartner` are left out: they wait for a visit to the partner's page, not for
    // an order.
    const waiting = household.apps
      .filter(({ state }) => state === 'waitsInGroup' || state === 'waitsForOrder')
      .map(({ offer }) => offer);
    // An offer may occur here twice, from the bundle and as a waiting app. That does no harm, as
    // both are the same object and the first match is taken.
    const offers = [...bundleOfAccount(account), ...waiting, ...alaCarteFor(household)];
    const items: StreamingAppOrderItem[] = Array.isArray(body.ottOrder) ? body.ottOrder : [];
    // An item that fails its check becomes an empty list and vanishes, which the comparison of
    // lengths below detects.
    const ordered = items.flatMap((item) => offerFor(item, offers, account) ?? []);
    // No order names Netflix: it comes with its plan, and is activated on its own pages.
    const netflix = offers.find(({ partner, plan }) => partner === 'netflix' && plan === body.ottPlanId);
    // All or nothing: with three items of which one is bad, 2 < 3 refuses the whole order. An
    // order without items passes if its plan holds Netflix.
    if (ordered.length < items.length || (items.length === 0 && !netflix)) return notOnOffer;
    const runs = (offer: Offer) => household.apps.some((app) => app.offer === offer && app.state === 'running');
    // A repeat is an order whose apps are all running already; one new app among them is enough to
    // let it through.
    const isRepeated = items.length > 0 ? ordered.every(({ offer }) => runs(offer)) : isRunning(household, 'netflix');
    if (isRepeated) return refuse(409, 'These apps have been ordered before');

    if (netflix && !appOf(household, 'netflix')) streaming.hold(household, netflix, 'waitsForOrder');
    streaming.order(household, () => {
      for (const { offer, loginId } of ordered) {
        // An app bought singly, such as melodo in P7, still needs activation on its partner's
        // page. One from a bundle, such as viewlo in P2, runs straight away.
        streaming.hold(household, offer, offer.type === 'Ala Carte' ? 'waitsAtPartner' : 'running', loginId);
      }
    });
    return ok({ orderRefNo: newReference('OTT') });
  }),

  requestTvAppsSwap: onHousehold((household, { account, body, operator: { streaming, newReference } }) => {
    if (household.openOrder) return pending;
    const old = household.apps.find(({ txnId }) => txnId === body.ottTxnId);
    if (!old || !maySwitch(old)) return refuse(409, 'This app can not be switched');
    // The replacement must come from another partner: for an arenix app the choice is melodo,
    // disney or layaro.
    const others = offersOf(SWAP_PLAN).filter(({ partner }) => partner !== old.offer.partner);
    const chosen = offerFor(body, others, account);
    if (!chosen) return notOnOffer;

    // Changed only after the new app has passed its checks, so a refused switch leaves the old app
    // switchable.
    old.state = 'switched';
    streaming.hold(household, chosen.offer, 'running', chosen.loginId);
    return ok({ orderRefNo: newReference('SWP') });
  }),
};
