import { environment } from '@/config/api';
import { endpoints } from '@/config/endpoints';

/** Where a gateway sends the customer when a payment has ended. */
export const returnAddress = environment.basePortalURL + endpoints.getPaymentReturnURL;

/** The same for a change of plan and for added lines. */
export const returnAddress5g = environment.base5gPortalURL + endpoints.get5gPaymentReturnURL;

/** How the app names itself to the payment services. */
export const PAYMENT_SOURCE = 'VIREVOR-ODA';

/** The billing system whose name stands for the gateway iPay88. Any other name means Vemu. */
export const IPAY88_SYSTEM = 'ZAZIDU';

/** What some customers pay before they may roam, in ringgit. */
export const ROAMING_DEPOSIT = '300';

/** What a payment is booked as. */
export const revenueCodes = { foreignerOrder: 752, order: 753, roamingDeposit: 755 } as const;

/** A page whose title holds one of these comes from a server in front of the gateway, which has failed. */
export const gatewayErrorTitles = [
  'Object not found',
  '502 Bad Gateway',
  '405 Unknown Reason',
  '405 Not Allowed',
  'Proxy Error',
  '500 - Internal server error.',
  '404 Not Found',
];
