import { tell } from '@/platform/vendors/outsideServices';

/** The service that records how the app is used. */
export const sessionCapture = {
  identify: (id: string, user: { displayName: string; email?: string }) => tell('sessionCapture', 'identify', id, user),
  anonymize: () => tell('sessionCapture', 'anonymize'),
};
