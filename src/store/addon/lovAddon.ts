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

export const getListOfPropertyStarted = createAction('addon/GET_LIST_OF_PROPERTY');
export const getListOfPropertySuccess = createAction<ListedValue[]>('addon/GET_LIST_OF_PROPERTY_SUCCESS');
export const getListOfPropertyFailed = createAction<Failure>('addon/GET_LIST_OF_PROPERTY_FAILED');
export const getListOfStateStarted = createAction('addon/GET_LIST_OF_STATE');
export const getListOfStateSuccess = createAction<ListedValue[]>('addon/GET_LIST_OF_STATE_SUCCESS');
export const getListOfStateFailed = createAction<Failure>('addon/GET_LIST_OF_STATE_FAILED');
export const getListOfStreetStarted = createAction('addon/GET_LIST_OF_STREET');
export const getListOfStreetSuccess = createAction<ListedValue[]>('addon/GET_LIST_OF_STREET_SUCCESS');
export const getListOfStreetFailed = createAction<Failure>('addon/GET_LIST_OF_STREET_FAILED');

/** What the address forms offer to choose from. A list stays while it is loaded again, and when that fails. */
export const lovAddon = createReducer(initialState, (on) =>
  on
    .addCase(getListOfPropertyStarted, (state) => {
      state.propertyTypeError = null;
    })
    .addCase(getListOfPropertySuccess, (state, { payload }) => {
      state.propertyType = payload;
    })
    .addCase(getListOfPropertyFailed, (state, { payload }) => {
      state.propertyTypeError = payload;
    })
    .addCase(getListOfStateStarted, (state) => {
      state.stateTypeError = null;
    })
    .addCase(getListOfStateSuccess, (state, { payload }) => {
      state.stateType = payload;
    })
    .addCase(getListOfStateFailed, (state, { payload }) => {
      state.stateTypeError = payload;
    })
    .addCase(getListOfStreetStarted, (state) => {
      state.streetTypeError = null;
    })
    .addCase(getListOfStreetSuccess, (state, { payload }) => {
      state.streetType = payload;
    })
    .addCase(getListOfStreetFailed, (state, { payload }) => {
      state.streetTypeError = payload;
    }),
);
