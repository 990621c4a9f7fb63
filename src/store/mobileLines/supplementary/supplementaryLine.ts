import { createAction, createReducer } from '@reduxjs/toolkit';

import { listOf } from '@/services/answers';
import type { GroupMember, ServiceAccount } from '@/services/types/accounts';
import { patch } from '@/utils/patch';

interface SupplementaryLineState {
  isLoading: boolean;
  hasError: boolean;
  errorMessage: string | null;
  hasSupplementary: boolean;
  /** By the number of the principal line. */
  supplementaryLines: Record<string, GroupMember[]> | null;
  currentSupplementaryLines?: GroupMember[] | null;
}

const initialState: SupplementaryLineState = {
  isLoading: false,
  hasError: false,
  errorMessage: null,
  hasSupplementary: false,
  supplementaryLines: null,
};

export const retrieveSupplementary = createAction(
  'suppLine/GET_SUPP_LINE',
  ({ GroupMembers }: ServiceAccount, selectedMsisdn: string) => ({
    payload: { members: listOf(GroupMembers), selectedMsisdn },
  }),
);
export const setCurrentSupplementary = createAction<GroupMember[] | null>('suppLine/SET_CURRENT_SUPPLEMENTARY');

/** The members of groups as their cards showed them. What changes about a member is in the current service alone. */
export const supplementaryLine = createReducer(initialState, (on) =>
  on
    .addCase(retrieveSupplementary, (state, { payload: { members, selectedMsisdn } }) => {
      state.supplementaryLines ??= {};
      if (members.length > 0) state.supplementaryLines[selectedMsisdn] = members;
    })
    .addCase(setCurrentSupplementary, (state, { payload }) => patch(state, { currentSupplementaryLines: payload })),
);
