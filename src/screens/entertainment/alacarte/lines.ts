import { showRinggit } from '@/utils/price';
import { type CheckedApp, isForThreeMonths, type StreamingAppOffer } from '@/utils/products/streamingApps';

export const monthly = (ringgit: number | undefined) => `${showRinggit(ringgit)} /month`;

export const priceLine = (app: StreamingAppOffer) =>
  isForThreeMonths(app) ? 'RM 54.90 for 3 months' : monthly(app.ottPrice);

export const loginLine = ({ ottVerificationInstruction, ottUserId }: CheckedApp) =>
  ottVerificationInstruction || (ottUserId && `Login ID :  ${ottUserId}`);
