import type { HomeGreetings } from '@/services/types/home';
import { favouriteOf } from '../accounts/accounts';
import { ok, refuse } from '../core/answers';
import type { Route, Routes } from '../types';
import { greetings } from './greetings';

/** How many shortcuts Home has room for. */
const QUICK_LINKS = 4;

/** What Home asks for, by category. Guests ask too: they have no person. */
const categories: Record<string, Route> = {
  HOME({ person, operator, headers }) {
    if (!person) return refuse(401, 'Invalid token');
    const { accounts, atSite } = operator;
    const isBusiness = headers.scope === 'SME';
    return ok({
      personalizedMessage: greetings({ person, accounts, isBusiness, atSite }),
      show24HoursRebate: Boolean(favouriteOf(person, accounts)),
    } satisfies HomeGreetings);
  },
  FAVORITEACCOUNT({ person, operator }) {
    const favourite = person && favouriteOf(person, operator.accounts);
    return ok({ favoriteAccount: favourite && { billingAccountNo: favourite.account.number } });
  },
  QUICKLINK: ({ person }) => ok({ quickLinks: person?.quickLinks.slice(0, QUICK_LINKS) ?? [] }),
};

/** What Home asks for besides accounts and offers. */
export const homeRoutes: Routes = {
  getHomeInfo(context) {
    const { category = '' } = context.query;
    const answer = Object.hasOwn(categories, category) ? categories[category] : undefined;
    return answer?.(context) ?? refuse(404, `No such category: ${category}`);
  },
};
