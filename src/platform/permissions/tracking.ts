import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { inTurn } from '@/platform/permissions/inTurn';

/** Whether the customer lets the app track them. The system asks only while they have not answered yet. */
export const askForTracking = async (): Promise<boolean> => (await inTurn(requestTrackingPermissionsAsync)).granted;
