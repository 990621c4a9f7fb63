import { logEvent } from '@/store/analytics/firebase.requests';

/** Comes before every way into the sign-up for home broadband, the check of the coverage too. */
export const beginSignUp = () => logEvent('QX01');
