import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import { API } from '@/config/backEnd/api';
import { appMetrics } from '@/platform/appMetrics';
import { maintenanceEnded, maintenanceStarted } from '@/store/core/version';
import { loggedOut, loginFailed, loginStarted, loginSucceeded } from '@/store/identity/profile';
import { persistStarted, rehydrated } from '@/store/persist/actions';
import type { DialogBody } from '@/store/ui/dialogBody';
import { patch } from '@/utils/patch';

export interface DialogOptions {
  type: 'success' | 'error' | 'warning' | 'priority-high' | 'confirm' | '';
  title: string;
  body: string | DialogBody;
  hasClose: boolean;
  buttonTitle: string;
  onButtonPress?: (() => void) | null;
  isVisible: boolean;
  /** The button hides the dialog before its action runs. */
  isAutoDismissal: boolean;
}

export interface ModalBottom {
  isVisible: boolean;
  body: React.ReactNode;
  enableBottomActionButton: boolean;
  onPressBottomActionButton?: () => void;
  titleBottomActionButton: string;
}

export const dialogDefaults: DialogOptions = {
  type: 'priority-high',
  title: 'Oops!',
  body: '',
  hasClose: false,
  buttonTitle: 'OKAY',
  onButtonPress: undefined,
  isVisible: false,
  isAutoDismissal: true,
};

const noError = { errorCode: 'KZA-001', transId: 'App Error' };

const initialState = {
  isRehydrated: false,
  keyboard: { isAppear: false, screenHeight: appMetrics.screenHeight, keyboardHeight: 0 },
  dialog: dialogDefaults,
  activityModal: dialogDefaults,
  modalBottom: {
    isVisible: false,
    body: '',
    enableBottomActionButton: false,
    onPressBottomActionButton: undefined,
    titleBottomActionButton: 'OKAY',
  } as ModalBottom,
  login: { isLoading: false },
  isAnimateSplashscreenVisible: true,
  appEnv: API.env,
  appState: 'active',
  maintenance: false,
  maintenanceEnd: null as number | null,
  errorObj: noError,
  errorMessage: '',
};

/** A forced update fills the screen until the app is replaced: nothing may cover it. */
export const isForcedUpdate = ({ isVisible, body }: { isVisible: boolean; body: DialogOptions['body'] }) =>
  isVisible && typeof body === 'object' && body.type === 'NEW_APP_VERSION_AVAILABLE';

export const dialogShown = createAction<Partial<DialogOptions>>('ui/SHOW_DIALOG');
export const dialogClosed = createAction('ui/CLOSE_DIALOG');
export const activityModalShown = createAction<Partial<DialogOptions> | undefined>('ui/SHOW_ACTIVITY_MODAL');
export const activityModalClosed = createAction('ui/CLOSE_ACTIVITY_MODAL');
// These two types end with a space.
export const modalBottomShown = createAction<Partial<ModalBottom>>('ui/SHOW_MODAL_BOTTOM ');
export const modalBottomClosed = createAction('ui/CLOSE_MODAL_BOTTOM ');
export const appStateSet = createAction<string>('ui/SET_APP_STATE');
export const animatedSplashHidden = createAction('ui/HIDE_ANIMATED_SPLASH');
export const maintenanceChecked = createAction('ui/CHECK_MAINTENANCE');
export const maintenanceShown = createAction<number>('ui/SHOW_MAINTENANCE');
export const errorObjSet = createAction<{ errorCode: string; transId: string }>('ui/SET_ERROR_OBJ');
export const errorObjReset = createAction('ui/RESET_ERROR_OBJ');
export const errorMessageSet = createAction<string>('ui/SET_ERROR_MESSAGE');

/** The state of the interface as a whole: dialog, busy overlay, bottom sheet, splash, maintenance, last error. */
export const app = createReducer(initialState, (on) =>
  on
    .addCase(persistStarted, (state) => patch(state, { isRehydrated: false }))
    .addCase(rehydrated, (state) => patch(state, { isRehydrated: true }))
    .addCase(appStateSet, (state, { payload }) => patch(state, { appState: payload }))
    .addCase(activityModalShown, (state, { payload }) => patch(state.activityModal, { ...payload, isVisible: true }))
    .addCase(activityModalClosed, (state) => patch(state, { activityModal: dialogDefaults }))
    .addCase(dialogShown, (state, { payload }) => {
      if (isForcedUpdate(state.dialog)) return;
      // One dialog and no queue: what a new one leaves out, it takes from the one on screen.
      patch(state.dialog, { ...payload, isVisible: true });
    })
    .addCase(dialogClosed, (state) => patch(state, { dialog: dialogDefaults }))
    .addCase(modalBottomShown, (state, { payload }) => patch(state.modalBottom, { ...payload, isVisible: true }))
    .addCase(modalBottomClosed, (state) => {
      state.modalBottom.isVisible = false;
      state.modalBottom.body = '';
    })
    .addCase(loggedOut, (state) => {
      // They may tell of the customer's accounts, and their buttons would act in the customer's name.
      if (!isForcedUpdate(state.dialog)) state.dialog = dialogDefaults;
      patch(state, { modalBottom: initialState.modalBottom });
    })
    .addCase(loginStarted, (state) => {
      state.login.isLoading = true;
    })
    .addCase(animatedSplashHidden, (state) => patch(state, { isAnimateSplashscreenVisible: false }))
    .addCase(maintenanceEnded, (state) => patch(state, { maintenance: false, maintenanceEnd: null }))
    .addCase(errorObjReset, (state) => patch(state, { errorObj: noError }))
    .addCase(errorObjSet, (state, { payload: { errorCode, transId } }) =>
      patch(state, { errorObj: { errorCode, transId } }),
    )
    .addCase(errorMessageSet, (state, { payload }) => patch(state, { errorMessage: payload }))
    .addMatcher(isAnyOf(loginSucceeded, loginFailed), (state) => {
      state.login.isLoading = false;
    })
    .addMatcher(isAnyOf(maintenanceShown, maintenanceStarted), (state, { payload }) =>
      patch(state, { maintenance: true, maintenanceEnd: payload }),
    ),
);
