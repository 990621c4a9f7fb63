import type { UnknownAction } from '@reduxjs/toolkit';

import { type Answer, type Failure, refusalOf } from '@/services/answers';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

export const showNotAvailable = (phoneNo: string) =>
  dialogBoxList('OSTRA_NUMBER_NO_LONGER_AVAILABLE', null, { phoneNo });

/** A sign-up and an existing customer ask services of their own, and have actions of their own. */
interface Channel {
  ask: (query: { serviceNumber: string }) => Promise<Answer<{ status?: boolean } | null> | undefined>;
  start: () => UnknownAction;
  success: () => UnknownAction;
  failed: (failure: Failure) => UnknownAction;
}

/** Makes the question whether a number is in no other order. When it is, or that can't be told, the customer knows. */
export function orderBriefsCheck({ ask, start, success, failed }: Channel) {
  const askForOrders = request({
    start,
    send: (serviceNumber: string) => ask({ serviceNumber }),
    test: ({ status, response }) => status?.type === 'OK' && response?.status === false,
    done: () => success(),
    failed,
    isBusy: true,
  });
  return (number: string): AppThunk<Promise<boolean>> =>
    async (dispatch) => {
      const outcome = await dispatch(askForOrders(number));
      if (outcome.ok || !outcome.failure) return outcome.ok;
      if (refusalOf<Answer>(outcome.failure)?.status?.type === 'OK') showNotAvailable(number);
      else dialogBoxList('GENERIC_ERROR_DIALOG');
      return false;
    };
}
