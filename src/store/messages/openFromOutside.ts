import { isBackHeld } from '@/routes/backKey';
import { closeScreens, isRoute, navigate, openRoutes } from '@/routes/navigate';
import { isInnerRoute, type PlainRoute } from '@/routes/params';
import { openWayOut } from '@/routes/wayOut';
import { getStore, stateNow } from '@/store/getStore';
import { askToLeaveOrder, hasWaitingOrder } from '@/store/payments/finishPayment';
import type { DialogOptions } from '@/store/ui/app';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** Pages that need no account. What is pressed on them opens over them, and back leads there. */
const posters: PlainRoute[] = ['Inbox', 'InboxDetails', 'CampaignWebView', 'FunAtZelvo', 'FunAtZelvoDetail'];

/** The inbox shares nothing with other screens. The rest are steps of an open order that no control of it leads to. */
const overAll: PlainRoute[] = ['Inbox', 'AddOnAddressForm2', 'RewardPointSlider', 'VerdoUserAgreement'];

const LOOK_AGAIN_MS = 250;

let waiting: ReturnType<typeof setTimeout> | undefined;
/** What the question about the last link does. */
let onLeave: DialogOptions['onButtonPress'] = () => undefined;

/** An answer that is on its way may lead on, or be that of an order. */
function isBusy(): boolean {
  const { app, payment } = stateNow();
  return app.activityModal.isVisible || payment.global.submission === 'SENDING' || isBackHeld();
}

/** Whether there is a dialog to be read first. */
function hasDialog(): boolean {
  const { dialog } = stateNow().app;
  return dialog.isVisible && dialog.onButtonPress !== onLeave;
}

const isAmongPosters = () => openRoutes().every((name) => name === 'Tab' || posters.includes(name as PlainRoute));

/**
 * Follows a link, a message or a campaign. Screens share one store, so what these open would spoil an order beneath it:
 * it opens over the tabs, and what is open is left before, as by its own way out. Where that loses something, the
 * customer is asked, and who would rather stay has not followed it.
 */
export function openFromOutside(open: () => unknown, hasWaited = false): void {
  clearTimeout(waiting);
  const isOverTabs = isAmongPosters();
  if (isBusy() || (hasDialog() && !isOverTabs)) {
    waiting = setTimeout(openFromOutside, LOOK_AGAIN_MS, open, hasWaited || isBusy());
    return;
  }
  if (isOverTabs) return void open();
  const wayOut = openWayOut();
  function leave() {
    closeScreens();
    wayOut?.leave?.();
    open();
  }
  // What came of an answer that it waited for has hardly been seen, but is not lost.
  const question = wayOut?.question ?? (hasWaited ? 'CANCEL_PAYMENT' : undefined);
  // The buttons of these questions lead Home, as a rule: here something else follows.
  if (hasWaitingOrder(stateNow())) getStore().dispatch(askToLeaveOrder(leave, 'LEAVE'));
  else if (question) dialogBoxList(question, leave, undefined, 'LEAVE');
  else return void leave();
  onLeave = stateNow().app.dialog.onButtonPress;
}

/** Opens the screen that something outside names. */
export function openScreenFromOutside(name: PlainRoute, params?: object): void {
  const open = () => navigate(name, params as never);
  if (overAll.includes(name)) open();
  else openFromOutside(open);
}

/** Opens the screen that a campaign or a feed names. */
export function openNamedRoute(name: string): void {
  if (isRoute(name) && !isInnerRoute(name)) openScreenFromOutside(name as PlainRoute);
}
