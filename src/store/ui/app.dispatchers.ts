import { APP } from '@/config/app';
import { getStore } from '@/store/getStore';
import {
  activityModalClosed,
  activityModalShown,
  animatedSplashHidden,
  appStateSet,
  type DialogOptions,
  dialogClosed,
  dialogDefaults,
  dialogShown,
  errorMessageSet,
  errorObjReset,
  errorObjSet,
  type ModalBottom,
  maintenanceChecked,
  maintenanceShown,
  modalBottomClosed,
  modalBottomShown,
} from '@/store/ui/app';
import { nowSeconds } from '@/utils/dates';

// These send their action straight to the store: screens, requests and plain functions call them alike.

/** What is left out has its usual value: a dialog must not take over the action of the one that is still on screen. */
export const showDialogDispatch = (options: Partial<DialogOptions>) =>
  void getStore().dispatch(dialogShown({ ...dialogDefaults, ...options }));
export const closeDialogDispatch = () => void getStore().dispatch(dialogClosed());
export const showActivityModalDispatch = (options?: Partial<DialogOptions>) =>
  void getStore().dispatch(activityModalShown(options));
export const closeActivityModalDispatch = () => void getStore().dispatch(activityModalClosed());
export const showModalBottomDispatch = (sheet: Partial<ModalBottom>) =>
  void getStore().dispatch(modalBottomShown(sheet));
export const closeModalBottomDispatch = () => void getStore().dispatch(modalBottomClosed());
export const setAppState = (state: string) => void getStore().dispatch(appStateSet(state));
export const hideAnimatedSplashScreen = () => void getStore().dispatch(animatedSplashHidden());
export const setErrorObj = (error: { errorCode: string; transId: string }) =>
  void getStore().dispatch(errorObjSet(error));
export const resetErrorObj = () => void getStore().dispatch(errorObjReset());
export const setErrorMessage = (message: string) => void getStore().dispatch(errorMessageSet(message));

/** Raises the maintenance flag inside a fixed window; outside of them it stays as it is. */
export function checkMaintenance(): void {
  const { dispatch } = getStore();
  const now = nowSeconds();
  dispatch(maintenanceChecked());
  for (const { start, end } of APP.maintenancePeriod) {
    if (start <= now && now <= end) dispatch(maintenanceShown(end));
  }
}
