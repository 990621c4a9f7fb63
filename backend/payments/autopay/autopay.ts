import { randomBytes } from 'node:crypto';

import dayjs from 'dayjs';

import { AUTOPAY } from '@/config/payments/autopay';
import type { AutopayBank, AutopayCreateDetailsRequest } from '@/services/types/autopay';
import type { Account } from '../../accounts/accounts';

export const banks: AutopayBank[] = [
  { bankCode: 'ANG', bankName: 'Angsana Bank' },
  { bankCode: 'CPK', bankName: 'Bank Cempaka' },
  { bankCode: 'KMG', bankName: 'Bank Kemuning' },
  { bankCode: 'SRJ', bankName: 'Bank Seroja' },
  { bankCode: 'MRT', bankName: 'Meranti Bank' },
  { bankCode: 'SLT', bankName: 'Selat Commercial Bank' },
  { bankCode: 'TJG', bankName: 'Tanjung Savings Bank' },
  { bankCode: 'TRT', bankName: 'Teratai Bank' },
];

/** The one card that its bank declines. */
export const DECLINED_CARD = '4000000000000002';

/** A request of the mobile system that goes through the card gateway. */
export interface AutopayRequest {
  id: string;
  type: AutopayCreateDetailsRequest['Type'];
  account: Account;
  /** It has its result, and takes no second one. */
  isEnded: boolean;
}

/** All such requests. The mobile system carries one out at once; the others do so with the next bill. */
export function makeAutopayRequests() {
  const all: AutopayRequest[] = [];
  return {
    prepare(type: AutopayRequest['type'], account: Account): AutopayRequest {
      const prepared = { id: `SR${randomBytes(12).toString('hex').toUpperCase()}`, type, account, isEnded: false };
      all.push(prepared);
      return prepared;
    },

    findOpen: (type: AutopayRequest['type'], id: unknown) =>
      all.find((request) => request.type === type && request.id === id && !request.isEnded),

    end(request: AutopayRequest, isTaken: boolean): void {
      request.isEnded = true;
      if (!isTaken) return;
      const { account, type } = request;
      const hasCard = type === AUTOPAY.TYPE_REGISTRATION;
      account.paymentMethod = hasCard ? 'Credit Card' : 'Cash';
      account.autopay = { token: hasCard ? AUTOPAY.IPAY88 : '', lastRequest: { type, date: dayjs() } };
    },
  };
}
