/*
 * Answers the requests around signing in: whether the tokens agree, which identity number a person
 * goes by, whether a service number is theirs, and which shortcuts they keep. The routes read and
 * change the `Person` that the gateway found, so a service number confirmed in one request shows
 * in the `ServiceStatus` of later ones.
 */
import { signInIdentity } from '@/services/identityClaims';
import { ok, plain, refuse } from '../core/answers';
import type { Routes } from '../types';

/** The back end's half of signing in. */
export const identityRoutes: Routes = {
  requestLoginSB({ person, body, headers }) {
    if (headers.authorization !== `Bearer ${body.access_token}`) return refuse(400, 'The tokens differ');
    if (headers.scope !== body.scope) return refuse(400, 'The scopes differ');
    return plain({ Data: { ServiceStatus: person.serviceStatus } });
  },

  // Guests reach this route as well, so a missing person gets an answer with empty fields instead
  // of an error.
  requestUpdateProfile({ person, body }) {
    const nobody = { IdType: null, IdValue: null, ServiceStatus: 'NO' };
    if (!person) return plain({ Data: nobody });
    const { idType, idValue } = signInIdentity(person.claims, body.scope === 'SME' ? 'business' : 'personal');
    return plain({ Data: { IdType: idType, IdValue: idValue, ServiceStatus: person.serviceStatus } });
  },

  requestValidateServiceNo({ person, body }) {
    const isTheirs = person.serviceDetails.includes(body.service_id);
    // Only ever raised here: a wrong number later on answers false but leaves an earlier
    // 'VERIFIED' in place.
    if (isTheirs) person.serviceStatus = 'VERIFIED';
    return plain({ Data: { VerifiedServiceFlag: isTheirs } });
  },

  convertIDAASTOJWT: ({ person, operator }) => ok({ token: operator.journeyTokens.issue(person.id, 'QUASOR-V2') }),

  quickLinksSettings({ method, person, body }) {
    if (method === 'POST') {
      const chosen: { title: string }[] = body.links;
      // Chosen links move to the front and the rest keep their order behind them. With A, B, C
      // stored, choosing C gives C, A, B, so nothing is lost. Links are matched by title.
      const others = person.quickLinks.filter(({ title }) => !chosen.some((link) => link.title === title));
      person.quickLinks = [...chosen, ...others];
    }
    return ok(person.quickLinks);
  },
};
