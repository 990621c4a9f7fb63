/*
 * Answers with the accounts that somebody holds and lets them pin one for Home. What a person may
 * see comes from `heldBy`, and the pinned number is kept on the person, where `favouriteOf` looks
 * it up again. Asking for the favourite lists the accounts, and posting to the same route pins
 * one.
 */
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { capitalOk, ok, plain } from '../core/answers';
import type { GatewayAnswer, Route, Routes } from '../types';
import { toAccountList, toCustomers } from './accountRecords';
import { encryptNumber, favouriteOf, type Held, heldBy } from './accounts';
import { onAccount } from './onAccount';

const nothing: GatewayAnswer = plain(undefined, 204);

const listAccounts: Route = ({ person, operator }) => {
  const held = heldBy(person, operator.accounts);
  return held.length > 0 ? capitalOk(toAccountList(held)) : nothing;
};

/** Closed accounts can't be pinned: they carry no mark. */
const toFavourite = ({ account, link }: Held, pinned?: Held): FavouriteAccountEntry => ({
  accountLabel: link?.label ?? account.nickname?.text ?? account.number,
  billingAccountNo: account.number,
  encryptedBillingAccountNo: encryptNumber(account.number),
  systemName: account.customer.system,
  nonOwner: Boolean(link),
  active: account.isClosed ? undefined : account === pinned?.account,
  serviceId: link
    ? undefined
    : account.services[0]?.Products?.find((part) => part.ProductName === 'Internet')?.SerialNumber,
});

const pin = onAccount(
  ({ body }) => body.billingAccountNo,
  ({ account }, { person }) => {
    // Stores the plain number of the account that was found, not what the request sent, which may
    // be encrypted: `favouriteOf` compares plain numbers.
    person.favourite = account.number;
    return ok({});
  },
);

/** The list of accounts and the one on Home. */
export const accountRoutes: Routes = {
  getAccountMainV3: listAccounts,
  getAccountMainV6: listAccounts,

  getFinalAccount({ person, operator }) {
    const closed = heldBy(person, operator.accounts).filter(({ account, link }) => account.isClosed && !link);
    // The filter must be replaced here, as the usual one would hide every closed account.
    return closed.length > 0 ? capitalOk({ CustomerAccounts: toCustomers(closed, () => true) }) : nothing;
  },

  getFavouriteAccount(context) {
    if (context.method === 'POST') return pin(context);
    const { person, operator } = context;
    const pinned = favouriteOf(person, operator.accounts);
    return ok(heldBy(person, operator.accounts).map((held) => toFavourite(held, pinned)));
  },
};
