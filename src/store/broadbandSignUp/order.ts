import { createAction, createReducer } from '@reduxjs/toolkit';

import { patch } from '@/utils/patch';

interface OrderState {
  hasError: boolean;
  isLoading: boolean;
  /** By which the back end knows the order, from its first step on. */
  orderId: string | null;
  submitted: boolean;
}

const initialState: OrderState = { hasError: false, isLoading: false, orderId: null, submitted: false };

const actionsOf = (type: string) => ({
  started: createAction(type),
  success: createAction<{ OrderId?: string } | undefined>(`${type}_SUCCESS`),
  failed: createAction(`${type}_FAILED`),
});

/** The steps in which an order is built at the back end. */
export const orderSteps = {
  J1: { progress: 'START', ...actionsOf('order/J1_CREATE_OSTRA_ORDER') },
  J2: { progress: 'INSTALLATION ADDRESS', ...actionsOf('order/J2_UPDATE_INSTALLATION_ADDRESS') },
  J3: { progress: 'PERSONAL DETAILS', ...actionsOf('order/J3_UPDATE_PERSONAL_DETAILS') },
  J4: { progress: 'ADDONS', ...actionsOf('order/J4_ADD_ADDONS') },
  J5: { progress: 'SUBMITTED', ...actionsOf('order/J5_CREATE_OSTRA_ORDER') },
} as const;

export type OrderStep = keyof typeof orderSteps;

export const setOrderId = createAction<string>('order/SET_ORDER_ID');
export const resetOrderId = createAction('order/RESET_ORDER_ID');

export const order = createReducer(initialState, (on) => {
  on.addCase(setOrderId, (state, { payload }) => patch(state, { orderId: payload, isLoading: false, hasError: false }));
  on.addCase(resetOrderId, () => initialState);
  for (const [step, { started, success, failed }] of Object.entries(orderSteps)) {
    on.addCase(started, (state) => patch(state, { isLoading: true, hasError: false }));
    on.addCase(success, (state, { payload }) => {
      if (step === 'J1') state.orderId = payload?.OrderId ?? null;
      if (step === 'J5') state.submitted = true;
      state.isLoading = false;
      state.hasError = false;
    });
    on.addCase(failed, (state) => {
      if (step === 'J5') state.submitted = false;
      state.isLoading = false;
      state.hasError = true;
    });
  }
});
