/*
 * Runs an OpenID Connect provider in which signing in means picking a demo customer from a page.
 * The provider sends a browser without a session to the sign-in page, the posted choice finishes
 * that interaction, and tokens then carry the claims of the chosen person. The returned functions
 * lead back from an access token or a browser session to the account id. The import of
 * quietProvider stays first, so that console.warn is already filtered when the provider's library
 * loads.
 */
import './identity/quietProvider';

import express, { Router } from 'express';
import { Provider } from 'oidc-provider';

import deployment from '../settings/local.json';
import { escapeHtml, page } from './core/pages/page';
import type { Operator } from './operator';

/**
 * In seconds, as the provider counts its lifetimes: 24 × 60 × 60.
 */
const DAY = 86_400;
const { clientId } = deployment.environments.SIT.appAuthConfig;

/**
 * The pressed button submits its person's id in the field "person", which the POST route below
 * reads as the account to sign in.
 */
const signInPage = (uid: string, operator: Operator) =>
  page(
    'Sign in',
    `<h1>Who are you today?</h1><form method="post" action="/identity/sign-in/${encodeURIComponent(uid)}">
    ${operator.people
      .map(
        ({ id, about, claims }) =>
          `<button name="person" value="${id}"><b>${escapeHtml(claims.name)}</b><small>${escapeHtml(about)}</small></button>`,
      )
      .join('')}</form>`,
    'orange-smartHouse',
  );

/** A real OpenID Connect provider, whose sign-in page offers the demo customers. */
export function makeIdentityProvider(origin: string, operator: Operator) {
  /** How long the next access tokens live; tests shorten it. */
  const life = { seconds: 3600 };

  const provider = new Provider(`${origin}/identity`, {
    clients: [
      {
        client_id: clientId,
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        // The provider lets an app have both a scheme of its own and a web address on "localhost" alone.
        ...(new URL(origin).hostname === 'localhost'
          ? { application_type: 'native', redirect_uris: ['zo.ravivez:/oauth2redirect', `${origin}/oauth2redirect`] }
          : { application_type: 'web', redirect_uris: [`${origin}/oauth2redirect`] }),
      },
    ],
    scopes: ['openid', 'offline', 'cmd:req_identification'],
    claims: {
      openid: ['sub'],
      profile: ['name', 'nickname', 'picture'],
      email: ['email', 'email_verified'],
      phone: ['phone', 'phone_number', 'phone_number_timestamp'],
      national_id: ['national_id_number', 'national_id_type'],
      passport: ['passport_number'],
      organisation: ['organisation_reg_number', 'organisation_type'],
    },
    routes: { userinfo: '/userinfo' },
    clientBasedCORS: () => true,
    cookies: { keys: ['development only'] },
    features: { devInteractions: { enabled: false } },
    // An id that belongs to nobody gives undefined, which the provider takes as no such account.
    // The id is spread in last, so "sub" equals the account id whatever the claims hold.
    findAccount: (_context, id) => {
      const person = operator.personOf(id);
      return person && { accountId: id, claims: () => ({ ...person.claims, sub: id }) };
    },
    interactions: { url: (_context, { uid }) => `/identity/sign-in/${uid}` },
    // By default the library gives a refresh token only when the scope "offline_access" was
    // granted, which is not among the scopes above.
    issueRefreshToken: async () => true,
    // A refresh token works once.
    rotateRefreshToken: true,
    // The operator's own app needs no consent page.
    loadExistingGrant: async ({ oidc }) => {
      // The grant covers whatever scopes the request names and must be saved before it is
      // returned, because the tokens refer to it by its id.
      const grant = new provider.Grant({ accountId: oidc.session?.accountId, clientId: oidc.client?.clientId });
      grant.addOIDCScope([...(oidc.requestParamScopes ?? [])].join(' '));
      await grant.save();
      return grant;
    },
    ttl: {
      // A function, so that a changed life.seconds counts from the next token on; tokens already
      // issued keep their expiry.
      AccessToken: () => life.seconds,
      Grant: DAY,
      IdToken: 3600,
      Interaction: 3600,
      RefreshToken: DAY,
      Session: DAY,
    },
  });

  const router = Router();
  router.get('/sign-in/:uid', (request, response) => void response.send(signInPage(request.params.uid, operator)));
  router.post('/sign-in/:uid', express.urlencoded(), (request, response) =>
    provider.interactionFinished(request, response, { login: { accountId: request.body.person }, consent: {} }),
  );
  // Comes after the sign-in routes because the provider's callback answers every request that
  // reaches it, with a 404 for paths it does not know.
  router.use(provider.callback());

  return {
    router,
    life,
    // A token that is unknown or has expired is not found, which gives undefined instead of an
    // error.
    whoHas: async (token: string) => (await provider.AccessToken.find(token))?.accountId,
    /** Who signed in last in this browser. */
    whoIsHere: async (request: express.Request, response: express.Response) =>
      (await provider.Session.get(provider.createContext(request, response))).accountId,
  };
}
