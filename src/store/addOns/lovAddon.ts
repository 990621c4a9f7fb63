import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { ListedValue } from '@/services/api/serviceApi';

interface LovAddonState {
  propertyType: ListedValue[];
  propertyTypeError: Failure | null;
  stateType: ListedValue[];
  stateTypeError: Failure | null;
  streetType: ListedValue[];
  streetTypeError: Failure | null;
}

const initialState: LovAddonState = {
  propertyType: [],
  propertyTypeError: null,
  stateType: [],
  stateTypeError: null,
  streetType: [],
  streetTypeError: null,
};

/** The lists that address forms offer to choose from, with what happens to each. */
export const lists = {
  propertyType: {
    started: createAction('addon/GET_LIST_OF_PROPERTY'),
    success: createAction<ListedValue[]>('addon/GET_LIST_OF_PROPERTY_SUCCESS'),
    failed: createAction<Failure>('addon/GET_LIST_OF_PROPERTY_FAILED'),
  },
  stateType: {
    started: createAction('addon/GET_LIST_OF_STATE'),
    success: createAction<ListedValue[]>('addon/GET_LIST_OF_STATE_SUCCESS'),
    failed: createAction<Failure>('addon/GET_LIST_OF_STATE_FAILED'),
  },
  streetType: {
    started: createAction('addon/GET_LIST_OF_STREET'),
    success: createAction<ListedValue[]>('addon/GET_LIST_OF_STREET_SUCCESS'),
    failed: createAction<Failure>('addon/GET_LIST_OF_STREET_FAILED'),
  },
};

export type ListName = keyof typeof lists;

/** A list stays while it is loaded again, and when that fails. */
export const lovAddon = createReducer(initialState, (on) => {
  for (const name of Object.keys(lists) as ListName[]) {
    const { started, success, failed } = lists[name];
    on.addCase(started, (state) => {
      state[`${name}Error`] = null;
    });
    on.addCase(success, (state, { payload }) => {
      state[name] = payload;
    });
    on.addCase(failed, (state, { payload }) => {
      state[`${name}Error`] = payload;
    });
  }
});
