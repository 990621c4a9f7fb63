import deployment from '../settings/local.json';
import { makeAccounts } from './accounts/demoAccounts';
import { makePlans } from './accounts/plans';
import { makeActivities } from './activity/demoActivities';
import { makeAddOns } from './addOns/addOns';
import { makeHomeSignUps } from './broadbandSignUp/signUps';
import { makeCodes } from './core/codes';
import { makeWebForms } from './core/webForms';
import { makeStreaming } from './entertainment/streaming';
import { makeJourneyTokens } from './identity/journeyTokens';
import { makePeople } from './identity/people';
import { makeMessages } from './messages/messages';
import { makeMobile } from './mobileLines/mobile';
import { makeSignUpCatalogue } from './mobileSignUp/catalogue';
import { makeAutopayRequests } from './payments/autopay/autopay';
import { makePayments } from './payments/payments';
import { makeCatalogue } from './rewards/catalogue';
import { makeMembers } from './rewards/members';
import { makeLateRepairs } from './rewards/rebates';
import { makeHelpDesk } from './support/helpDesk';

export interface OperatorSettings {
  /** Where the operator's documents and pictures are to be had. */
  origin: string;
  /** How much later than the list of accounts their bills arrive. */
  billingLagMs: number;
  /** The devices whose stock the warehouse looks up more slowly than that of others. */
  slowLookUpsMs: Record<string, number>;
  /** How long the order of an add-on for a home stays open. */
  addOnOrderMs: number;
  /** How long an order of streaming apps stays open. */
  streamingOrderMs: number;
  /** How long a number or a device is kept for a mobile order. */
  lockMs: number;
  /** How long the token of an order journey is good for. */
  journeyTokenMs: number;
  /** What customers have to type of every one-time code. */
  codeDigits: string;
  /** Shows a message that a customer would get on the phone. */
  print: (text: string) => void;
}

const usual: OperatorSettings = {
  origin: deployment.localBackEnd,
  billingLagMs: 0,
  slowLookUpsMs: {},
  addOnOrderMs: 60_000,
  streamingOrderMs: 0,
  lockMs: 3_600_000,
  journeyTokenMs: 15 * 60_000,
  codeDigits: '1234',
  print: () => {},
};

/** The operator's whole business: all routes read and change this one model. It is the same at each start. */
export function makeOperator(given: Partial<OperatorSettings> = {}) {
  const settings = { ...usual, ...given };
  const people = makePeople();
  /** A path of the operator's public site as an address. */
  const atSite = (path: string) => settings.origin + path;
  const accounts = makeAccounts(people, (path) => atSite(deployment.environments.SIT.pimcore + path));
  const catalogue = makeCatalogue(atSite);
  let references = 1000;
  /** The number by which an order or a request is known from now on. */
  function newReference(kind: string) {
    references += 1;
    return kind + references;
  }
  const mobile = makeMobile({ settings, accounts, atSite, newReference });
  return {
    settings,
    atSite,
    people,
    personOf: (id: string | undefined) => people.find((person) => person.id === id),
    accounts,
    messages: makeMessages(people, accounts, atSite),
    payments: makePayments(newReference),
    autopayRequests: makeAutopayRequests(),
    activities: makeActivities(accounts, atSite),
    plans: makePlans(),
    rewards: { catalogue, members: makeMembers(catalogue, atSite) },
    lateRepairs: makeLateRepairs(),
    mobile,
    signUpCatalogue: makeSignUpCatalogue(mobile.devices, atSite),
    homeSignUps: makeHomeSignUps(),
    addOns: makeAddOns(settings, newReference),
    streaming: makeStreaming(settings),
    webForms: makeWebForms(),
    codes: makeCodes({ digits: settings.codeDigits, print: settings.print }),
    helpDesk: makeHelpDesk(),
    /** Who is asked for an opinion, until they have given it. */
    invitedToSurvey: new Set(['aina']),
    /** Parts of the app that are closed for now. */
    underMaintenance: new Set<string>(),
    newReference,
    journeyTokens: makeJourneyTokens(settings),
  };
}

export type Operator = ReturnType<typeof makeOperator>;
