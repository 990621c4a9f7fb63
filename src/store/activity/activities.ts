import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';

import { listOf } from '@/services/answers';
import type { ActivityRecord } from '@/services/types/activity';
import { appointmentCases, noAppointment } from '@/store/activity/appointment';
import { nothingOpened, openedCases } from '@/store/activity/opened';
import type { RootState } from '@/store/store';
import { sortRecordBydateCreated } from '@/utils/dates';
import { patch } from '@/utils/patch';

export interface ActivityCategory {
  id: number;
  /** The place of its row in the list that offered it. */
  index: number;
  title: string;
  /** Its code; without one, all. */
  category?: string;
}

type CategoryList = readonly Omit<ActivityCategory, 'index'>[];

export const getActivitiesStarted = createAction('activity/GET_ACTIVITIES');
export const getActivitiesSuccess = createAction<ActivityRecord[]>('activity/GET_ACTIVITIES_SUCCESS');
export const getActivitiesFailed = createAction<unknown>('activity/GET_ACTIVITIES_FAILED');
export const activityCategorySet = createAction<ActivityCategory>('activity/SET_ACTIVITY_CATEGORY');
export const getCategoryListStarted = createAction('activity/GET_CATEGORY_LIST');
export const getCategoryListSuccess = createAction<CategoryList>('activity/GET_CATEGORY_LIST_SUCCESS');
export const getCategoryListFailed = createAction<number | undefined>('activity/GET_CATEGORY_LIST_FAILED');
export const resetActivities = createAction('activity/RESET_ACTIVITIES');

const initialState = {
  /** Of the list, of the entry that is open and of its appointment alike. */
  isLoading: false,
  hasError: false,
  /** The list that is being put together. The screen shows the saved copy, which follows it. */
  list_of_activities: [] as ActivityRecord[],
  selectedCategory: { id: 0, index: 0, title: 'All' } as ActivityCategory,
  categoryList: undefined as CategoryList | undefined,
  hasErrorCategory: false,
  ...nothingOpened,
  ...noAppointment,
};

export type ActivitiesState = typeof initialState;

/** A load of the list empties everything, the open entry too. */
export const activities = createReducer(initialState, (on) => {
  on.addCase(getActivitiesStarted, () => ({ ...initialState, isLoading: true }))
    .addCase(getActivitiesSuccess, (state, { payload }) =>
      patch(state, { isLoading: false, hasError: false, list_of_activities: payload }),
    )
    .addCase(getActivitiesFailed, (state) => patch(state, { isLoading: false, hasError: true }))
    .addCase(activityCategorySet, (state, { payload }) => patch(state, { selectedCategory: payload }))
    .addCase(getCategoryListSuccess, (state, { payload }) =>
      patch(state, { hasErrorCategory: false, categoryList: [...payload] }),
    )
    .addCase(getCategoryListFailed, (state) => patch(state, { hasErrorCategory: true, categoryList: [] }))
    .addCase(resetActivities, () => initialState);
  openedCases(on);
  appointmentCases(on);
});

/** The saved list, the newest entry first. */
export const shownActivities = createSelector(
  (state: RootState) => state.persist.cacheState.activities.list_of_activities,
  (records) => sortRecordBydateCreated(listOf(records)),
);
