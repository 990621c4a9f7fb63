import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CoverageAddress } from '@/services/types/premises';
import type { AppThunk } from '@/store/store';
import { patch } from '@/utils/patch';

/** One page of a list. The first is page 1. */
function ListPager<Item>(list: Item[], size: number, page: number) {
  const first = (page - 1) * size;
  const totalPages = Math.ceil(list.length / size);
  const chunkItem = list.slice(first, first + size);
  const isActive = list.length > size;
  return {
    totalPages,
    chunkItem,
    isActive,
    minPage: page === 1,
    maxPage: page === totalPages,
    pageItems: isActive ? chunkItem : list,
    displayItems: (position: number) => position >= first && position < first + size,
  };
}

const initialState = { items: [] as CoverageAddress[], currentPage: 1, maxItemsPerPage: 25 };

/** Shows that page of a new list which was the current one of the last. */
export const setPagination = createAction<CoverageAddress[]>('pagination/SET_PAGINATION');
/** Shows the first page of a list. */
export const setItemList = createAction<CoverageAddress[]>('pagination/SET_ITEM_LIST');
export const ceasePagination = createAction('pagination/CEASE_PAGINATION');
const pageStacked = createAction<{ items: CoverageAddress[]; currentPage: number }>('pagination/STACK_LIST');

/** Adds the next page of the premises that the filters let through, if there is one. */
export const stackList = (): AppThunk => (dispatch, getState) => {
  const { pagination, ostraHome } = getState();
  const next = pagination.currentPage + 1;
  const { totalPages, chunkItem } = ListPager(ostraHome.address.fuzzyList, pagination.maxItemsPerPage, next);
  if (next <= totalPages) dispatch(pageStacked({ items: [...pagination.items, ...chunkItem], currentPage: next }));
};

/** The premises that the coverage check shows so far. */
export const pagination = createReducer(initialState, (on) =>
  on
    .addCase(setPagination, (state, { payload }) =>
      patch(state, { items: ListPager(payload, state.maxItemsPerPage, state.currentPage).chunkItem }),
    )
    .addCase(setItemList, (state, { payload }) =>
      patch(state, { items: ListPager(payload, state.maxItemsPerPage, 1).chunkItem, currentPage: 1 }),
    )
    .addCase(pageStacked, (state, { payload }) => patch(state, payload))
    .addCase(ceasePagination, () => initialState),
);
