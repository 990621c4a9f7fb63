/*
 * Hands out the token with which the sign-up for home broadband goes on. One way needs a person
 * whose status asks for no more input; the other needs a code typed back after
 * `requestOstraHomeTac`, which also proves the number for a later order.
 */
import type { SentTac, TacVerification } from '@/services/types/broadbandSignUp';
import { capitalOk, plain, refuse } from '../core/answers';
import { FIRST_PART } from '../core/codes';
import type { RouteContext, Routes } from '../types';

const newToken = ({ operator, person }: RouteContext) => operator.journeyTokens.issue(person.id, 'OSTRA-HOME-V2');

/** The two ways to a token of the sign-up: a validated profile, or a code sent to a number. */
export const homeSessionRoutes: Routes = {
  getJwtToken: (context) =>
    context.person.serviceStatus === 'SA_NEED_INPUT'
      ? refuse(404, 'No Data Found')
      : plain({ token: newToken(context) }),

  requestOstraHomeTac({ operator, body }) {
    // Nothing comes back once the number had its codes for the day; the answer is still a 200,
    // with `FeFlag` false.
    const code = operator.codes.send(String(body.MobileNumber ?? ''));
    return capitalOk({ FeFlag: Boolean(code), PrefixTac: code?.Part1 } satisfies SentTac);
  },

  verifyOstraHomeTac(context) {
    const { operator, person, body } = context;
    const [number, code] = [String(body.MobileNumber ?? ''), String(body.TacCode ?? '')];
    // `checkByNumber` compares the digits alone, so 'ZV1234' is checked as '1234'. Without the
    // prefix `false` goes in, which matches nothing and can still count as a wrong try.
    if (!operator.codes.checkByNumber(number, code.startsWith(FIRST_PART) && code.slice(FIRST_PART.length))) {
      return capitalOk({ FeFlag: false, FeResponse: 'Tac not matched' } satisfies TacVerification);
    }
    operator.homeSignUps.prove(person, number);
    return capitalOk({
      FeFlag: true,
      FeResponse: 'Tac verified',
      JWTToken: newToken(context),
    } satisfies TacVerification);
  },
};
