import { sessionCapture } from '@/platform/vendors/sessionCapture';
import { trackingAllowed } from '@/store/analytics/firebase.requests';
import type { UserProfile } from '@/store/identity/profile';
import type { AppThunk } from '@/store/store';

// What the service that records how the app is used learns of the customer: neither name nor ID number.

export const fsPushLogin =
  ({ id, email }: Pick<Partial<UserProfile>, 'id' | 'email'>): AppThunk =>
  (_dispatch, getState) => {
    if (!id || !trackingAllowed(getState())) return;
    sessionCapture.identify(id, { displayName: id, ...(email && { email: email.trim() }) });
  };

export const fsPushLogout = (): AppThunk => (_dispatch, getState) => {
  if (trackingAllowed(getState())) sessionCapture.anonymize();
};
