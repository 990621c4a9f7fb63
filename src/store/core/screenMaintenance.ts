import { createAction, createReducer } from '@reduxjs/toolkit';

import { guardedFeatures } from '@/config/guardedFeatures';
import type { MaintenanceEntry } from '@/services/api/maintenanceApi';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

export const checkScreenStarted = createAction('screenMaintenance/CHECK_MAINTENANCE_SCREEN');
export const checkScreenSuccess = createAction<MaintenanceEntry[]>(
  'screenMaintenance/CHECK_MAINTENANCE_SCREEN_SUCCESS',
);
export const overallSet = createAction<MaintenanceEntry>('screenMaintenance/SET_MAINTENANCE_OVERALL');
export const overallReset = createAction('screenMaintenance/RESET_MAINTENANCE_OVERALL');

const initialState = {
  navigationDetails: guardedFeatures.map((navigation): MaintenanceEntry => ({ navigation, status: false })),
  maintenanceOverall: false,
  maintenanceOverallInfo: null as MaintenanceEntry | null,
};

export const screenMaintenance = createReducer(initialState, (on) =>
  on
    .addCase(checkScreenSuccess, (state, { payload }) => patch(state, { navigationDetails: payload }))
    .addCase(overallSet, (state, { payload }) =>
      patch(state, { maintenanceOverall: true, maintenanceOverallInfo: payload }),
    )
    .addCase(overallReset, (state) => patch(state, { maintenanceOverall: false, maintenanceOverallInfo: null })),
);

/** Whether it is closed: a service that writes "N" for no closes nothing. */
export const isClosed = ({ status }: MaintenanceEntry) => status === true;

/** The entry of a feature that is under maintenance now. A feature that the list does not name is open. */
export const maintenanceFor = (state: RootState, key: string): MaintenanceEntry | undefined =>
  state.screenMaintenance.navigationDetails.find((entry) => entry.navigation === key && isClosed(entry));
