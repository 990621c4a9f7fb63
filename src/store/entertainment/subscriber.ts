import { createSelector } from '@reduxjs/toolkit';

import { loginTypeOf } from '@/config/streaming';
import type { PlanNames, StreamingAccount } from '@/services/types/streaming';
import { internetLogin, tvLogin } from '@/store/accounts/lines';
import type { RootState } from '@/store/store';
import type { StreamingAppOffer } from '@/utils/products/streamingApps';
import { type PackNameUse, shortPackName } from '@/utils/products/tvPackNames';
import { asText } from '@/utils/text';

/** The open fibre service and its owner, as streaming apps know them. What they lack is an empty text. */
export interface Subscriber {
  name: string;
  phone: string;
  email: string;
  /** The login to the internet. */
  accountId: string;
  /** The login to television. */
  iptvId: string;
  planName: string;
  /** The full name of the TV pack; nothing without one, or while it is not known. */
  packName?: string;
}

/** Nothing while no service is open: at the start, and after a sign-out. */
export const subscriberOf = createSelector(
  [
    (state: RootState) => state.accounts.accountDetails.currentService,
    (state: RootState) => state.persist.profile.name,
    (state: RootState) => state.tvPacks.tvPackDetails.ProductName,
  ],
  ({ serviceObj, acctObj }, name, packName): Subscriber | undefined =>
    serviceObj && {
      name: asText(name),
      phone: asText(acctObj.phone),
      email: asText(acctObj.email),
      accountId: asText(internetLogin(serviceObj)),
      iptvId: asText(tvLogin(serviceObj)),
      planName: asText(serviceObj.ProdPromName),
      packName,
    },
);

export const broadband = (accountId: string): StreamingAccount => ({ accountType: 'Broadband', accountId });

/** What a catalogue is asked with. It decodes the name of the plan once more than the request has encoded it. */
export const catalogueNames = ({ packName, planName }: Subscriber, use: PackNameUse): PlanNames => ({
  tvPackName: shortPackName(packName, use),
  internetPlanName: encodeURIComponent(planName),
});

/** The login id that an app gets, unless the customer types another. */
export const loginIdOf = (app: StreamingAppOffer, subscriber: Subscriber) => subscriber[loginTypeOf(app).field];
