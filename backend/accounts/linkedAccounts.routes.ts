/*
 * Lets customers name their accounts, link to an account of somebody else and undo such a link.
 * `OperationType` picks a handler from `changes`; the handler edits the account and returns what
 * it did, or undefined, which the route answers with a 403. Links live in `links` of the owner's
 * account, so the owner and the linked customer work on the same entry.
 */
import { randomUUID } from 'node:crypto';

import type { AccountSettingsRequest, AccountSettingsResponse } from '@/services/types/accountChanges';
import { capitalOk, refuse } from '../core/answers';
import type { RouteContext, Routes } from '../types';
import { type Account, findAccount, heldBy } from './accounts';

interface Change extends RouteContext {
  body: AccountSettingsRequest;
}

/** What a change did; nothing when the customer may not make it. */
type Outcome = AccountSettingsResponse['Action'] | undefined;

/** An open account of whoever it may be: linking is the one thing that begins with somebody else's number. */
const findOpen = (accounts: Account[], number: unknown) =>
  accounts.find((account) => account.number === number && !account.isClosed);

/**
 * Covers accounts that are owned and those already linked, so `addLink` can use it to turn down a
 * second link as well as a link to oneself.
 */
const isTheirs = ({ person, operator }: RouteContext, number: unknown) =>
  Boolean(findAccount(heldBy(person, operator.accounts), number));

function addLink(change: Change): Outcome {
  const { person, operator, body } = change;
  const account = findOpen(operator.accounts, body.BillingAccountNo);
  // Gives an outcome and not undefined, so the app gets a successful answer with the action
  // 'REJECTED' instead of a 403.
  if (!account || !body.AccountLabel || !body.Relationship || isTheirs(change, account.number)) return 'REJECTED';
  if (account.refusesLinks) return account.refusesLinks;
  const { AccountLabel: label, Relationship: relationship } = body;
  account.links.push({ id: randomUUID(), person: person.id, personName: person.claims.name, relationship, label });
  return 'ADDED';
}

function rename({ person, operator, body }: Change): Outcome {
  const held = findAccount(heldBy(person, operator.accounts), body.BillingAccountNo);
  // Whoever holds a link renames its label; an owner renames the nickname. The id must match
  // `v_id`. Before the first nickname both are undefined, so a request without `v_id` passes and
  // creates one; afterwards the right id is needed.
  const named = held?.link ?? held?.account.nickname;
  if (!held || !body.AccountLabel || named?.id !== body.v_id) return undefined;
  if (held.link) held.link.label = body.AccountLabel;
  else held.account.nickname = { id: named?.id ?? randomUUID(), text: body.AccountLabel };
  // `named` was read before the write, so a first nickname still counts as 'ADDED'.
  return named ? 'UPDATED' : 'ADDED';
}

/** Both ends may undo a link: the owner and whoever it was made for. */
function removeLink({ person, operator, body }: Change): Outcome {
  const held = findAccount(heldBy(person, operator.accounts), body.BillingAccountNo);
  const link = held?.account.links.find(({ id }) => id === body.v_id);
  // An owner has no `held.link` and may remove any link of the account. A linked customer may
  // remove only their own, not that of another person linked to it.
  if (!held || !link || (held.link && held.link !== link)) return undefined;
  held.account.links = held.account.links.filter((other) => other !== link);
  return 'REMOVED';
}

/**
 * Three operations share `rename`, because the way the account is held decides which name changes,
 * not the operation.
 */
const changes: Record<AccountSettingsRequest['OperationType'], (change: Change) => Outcome> = {
  ADD_NONOWNER: addLink,
  UPDATE_NONOWNER: rename,
  ADD_OWNER: rename,
  UPDATE_OWNER: rename,
  REMOVE_NONOWNER: removeLink,
};

/** Nicknames, and links between customers and accounts of other owners. */
export const linkedAccountRoutes: Routes = {
  getNonOwnerAccountManageVerification({ operator, query }) {
    const account = findOpen(operator.accounts, query.accountNumber);
    if (!account) return capitalOk({ Verification: false });
    return capitalOk({
      Verification: true,
      Details: {
        AccountNumber: account.number,
        OwnerName: account.customer.name,
        AccountLabel: query.accountLabel,
        Relationship: query.Relationship,
      },
    });
  },

  requestNonOwnerAccount(context) {
    const { OperationType } = context.body;
    // Without `hasOwn`, a type such as 'toString' would find an inherited function and call it as
    // a handler.
    const change = Object.hasOwn(changes, OperationType) ? changes[OperationType as keyof typeof changes] : undefined;
    const Action = change?.(context);
    return Action ? capitalOk({ Action, Message: Action }) : refuse(403, 'This is not yours to change', 'NOT_YOURS');
  },
};
