import { createAction } from '@reduxjs/toolkit';

import { ownCategories } from '@/config/rewards/rewards';
import type { CatalogueCategory, ItemsQuery } from '@/services/types/rewards';
import type { RewardsCases } from '@/store/rewards/rewards';
import { patch } from '@/utils/patch';
import type { RewardsItem } from '@/utils/products/rewards';

export interface SelectedCategory extends CatalogueCategory {
  /** Its place in the catalogue: the app's own two categories share their id. */
  index: number;
  sortType: ItemsQuery['sort_type'];
}

/** The items of a category, as far as they are loaded. Without counters there is no further page. */
interface BrowsedList {
  type?: ItemsQuery['type'] | 'Privileges';
  categoryId?: string;
  sortType?: ItemsQuery['sort_type'];
  /** Missing, not empty, once an item by id has taken the list's place. */
  tallixRewardsItems?: RewardsItem[];
  currentPage?: number;
  totalPage?: number;
  selectedItem?: RewardsItem | null;
}

/** A list that is not loaded yet holds three placeholders, one for each skeleton card. */
export type LoadedLater = RewardsItem[] | number[];

export const notLoaded: LoadedLater = [1, 2, 3];

export const isLoaded = (list: LoadedLater): list is RewardsItem[] => typeof list[0] !== 'number';

export const categorySet = createAction<SelectedCategory>('rewards/SET_REWARDS_CATEGORY');
export const filterCategorySet = createAction<SelectedCategory>('rewards/SET_REWARDS_FILTER_CATEGORY');
export const categoryReset = createAction<SelectedCategory>('rewards/RESET_REWARDS_CATEGORY');
export const getCatalogueStarted = createAction('rewards/GET_CATALOGUE');
export const getCatalogueSuccess = createAction<CatalogueCategory[]>('rewards/GET_CATALOGUE_SUCCESS');
export const getCatalogueFailed = createAction('rewards/GET_CATALOGUE_FAILED');
export const getItemsStarted = createAction('rewards/GET_REWARDS_ITEMS');
export const getItemsSuccess = createAction<BrowsedList & { tallixRewardsItems: RewardsItem[] }>(
  'rewards/GET_REWARDS_ITEMS_SUCCESS',
);
export const getItemsFailed = createAction('rewards/GET_REWARDS_ITEMS_FAILED');
export const getHighlightedStarted = createAction('rewards/GET_HIGHLIGHTED_REWARDS_ITEMS');
export const getHighlightedSuccess = createAction<RewardsItem[]>('rewards/GET_HIGHLIGHTED_REWARDS_ITEMS_SUCCESS');
export const getHighlightedFailed = createAction('rewards/GET_HIGHLIGHTED_REWARDS_ITEMS_FAILED');
export const getPromotionsStarted = createAction('rewards/GET_PROMOTION_REWARDS_ITEMS');
export const getPromotionsSuccess = createAction<RewardsItem[]>('rewards/GET_PROMOTION_REWARDS_ITEMS_SUCCESS');
export const getPromotionsFailed = createAction('rewards/GET_PROMOTION_REWARDS_ITEMS_FAILED');
export const getItemByIdStarted = createAction('rewards/GET_REWARDS_ITEMS_BY_ID');
export const getItemByIdSuccess = createAction<RewardsItem>('rewards/GET_REWARDS_ITEMS_BY_ID_SUCCESS');
export const getItemByIdFailed = createAction('rewards/GET_REWARDS_ITEMS_BY_ID_FAILED');

const noItems: BrowsedList = { tallixRewardsItems: [], currentPage: 1, totalPage: 1 };

export const initialCatalogue = {
  catalogue: [ownCategories[0]] as CatalogueCategory[],
  selectedCategory: { index: 0, ...ownCategories[0] } as SelectedCategory,
  tallixRewards: noItems,
  /** Of a category's first page, and of an item by id. */
  isTallixRewardsItemsLoading: false,
  tallixHighlightedRewardsItems: notLoaded as LoadedLater,
  isTallixHighlightedRewardsItemsLoading: false,
  tallixPromotionRewardsItems: notLoaded as LoadedLater,
  isTallixPromotionRewardsItemsLoading: false,
};

export const catalogueCases: RewardsCases = (on) =>
  on
    .addCase(categorySet, (state, { payload }) => patch(state, { selectedCategory: payload }))
    .addCase(filterCategorySet, (state, { payload }) => patch(state, { selectedCategory: payload }))
    .addCase(categoryReset, (state, { payload }) => patch(state, { selectedCategory: payload, tallixRewards: noItems }))
    .addCase(getCatalogueSuccess, (state, { payload }) => patch(state, { catalogue: payload, hasError: false }))
    .addCase(getCatalogueFailed, (state) => patch(state, { isTallixRewardsItemsLoading: false, hasError: true }))
    .addCase(getItemsStarted, (state) => patch(state, { isTallixRewardsItemsLoading: true, tallixRewards: noItems }))
    .addCase(getItemsSuccess, (state, { payload }) => {
      const tallixRewardsItems = [...(state.tallixRewards.tallixRewardsItems ?? []), ...payload.tallixRewardsItems];
      patch(state, {
        tallixRewards: { ...payload, tallixRewardsItems },
        isTallixRewardsItemsLoading: false,
        hasError: false,
      });
    })
    .addCase(getItemsFailed, (state) => patch(state, { isTallixRewardsItemsLoading: false, hasError: true }))
    .addCase(getHighlightedStarted, (state) => patch(state, { isTallixHighlightedRewardsItemsLoading: true }))
    .addCase(getHighlightedSuccess, (state, { payload }) =>
      patch(state, { isTallixHighlightedRewardsItemsLoading: false, tallixHighlightedRewardsItems: payload }),
    )
    .addCase(getHighlightedFailed, (state) => patch(state, { isTallixHighlightedRewardsItemsLoading: false }))
    .addCase(getPromotionsStarted, (state) => patch(state, { isTallixPromotionRewardsItemsLoading: true }))
    .addCase(getPromotionsSuccess, (state, { payload }) =>
      patch(state, { isTallixPromotionRewardsItemsLoading: false, tallixPromotionRewardsItems: payload }),
    )
    .addCase(getPromotionsFailed, (state) => patch(state, { isTallixPromotionRewardsItemsLoading: false }))
    .addCase(getItemByIdStarted, (state) =>
      patch(state, { isTallixRewardsItemsLoading: true, tallixRewards: { selectedItem: null } }),
    )
    .addCase(getItemByIdSuccess, (state, { payload }) =>
      patch(state, { isTallixRewardsItemsLoading: false, tallixRewards: { selectedItem: payload } }),
    )
    .addCase(getItemByIdFailed, (state) => patch(state, { isTallixRewardsItemsLoading: false }));
