import { showRinggit } from '@/utils/price';
import type { CheckedApp, StreamingAppOffer } from '@/utils/products/streamingApps';

export const monthly = (ringgit: number | undefined) => `${showRinggit(ringgit)} /month`;

/** One offer is paid for three months at once, which its catalogue entry does not tell. */
export const priceLine = ({ ottPlanId, ottOmgId, ottPrice }: StreamingAppOffer) =>
  ottPlanId === 'P8' && ottOmgId === '70' ? 'RM 54.90 for 3 months' : monthly(ottPrice);

export const loginLine = ({ ottVerificationInstruction, ottUserId }: CheckedApp) =>
  ottVerificationInstruction || (ottUserId && `Login ID :  ${ottUserId}`);
