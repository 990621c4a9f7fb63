import { createAction } from '@reduxjs/toolkit';

export interface ActivityCategory {
  id: string;
  index: number;
  title: string;
  category: string;
}

export const getActivitiesSuccess = createAction<unknown[]>('activity/GET_ACTIVITIES_SUCCESS');
export const activityCategorySet = createAction<ActivityCategory>('activity/SET_ACTIVITY_CATEGORY');
