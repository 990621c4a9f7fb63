/*
 * Searches, reserves and checks numbers for a sign-up. The search is put into this service's own
 * page form, whereas a reservation is left to the shared handler and only its failure is reworded.
 * Port-in checks and order briefs use the shared handlers unchanged.
 */
import type { NumberPage, NumberSearch } from '@/services/types/mobileSignUp';
import { ok, plain } from '../core/answers';
import { skuOfNumber } from '../mobileLines/numbers';
import { checkPortIn, orderBriefs, reserveNumber } from '../mobileLines/numbers.routes';
import type { Routes } from '../types';

/** The numbers that the lines of a sign-up get. */
export const signUpNumberRoutes: Routes = {
  requestQuasorAvailableNumberV3({ operator, body }) {
    const { numPatterns = '', startNum, pageSize }: NumberSearch = body;
    const { total, numbers } = operator.mobile.numbers.search(numPatterns, startNum, pageSize);
    return ok({
      pageInfo: { totalNum: total, startNum, pageSize },
      number: numbers?.map((number) => ({ number, skuCode: skuOfNumber(number) })),
    } satisfies NumberPage);
  },

  // Whatever status the shared handler fails with, the caller sees only the word 'Failed'.
  async reserveQuasorOstraNumber(context) {
    const answer = await reserveNumber(context);
    // This service fails with a word in place of its envelope.
    return answer.status === 200 ? answer : plain({ status: 'Failed' });
  },

  validateQuasorOstraNumber: checkPortIn,
  requestOrderBriefs: orderBriefs,
};
