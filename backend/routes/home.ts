import { favouriteOf } from '../model/accounts';
import type { Route } from '../types';
import { ok, refuse } from './answers';
import type { Routes } from './routes';

/** How many shortcuts Home has room for. */
const QUICK_LINKS = 4;

/** What Home asks for, by category. Guests ask too: they have no person. */
const categories: Record<string, Route> = {
  FAVORITEACCOUNT({ person, operator }) {
    const favourite = person && favouriteOf(person, operator.accounts);
    return ok({ favoriteAccount: favourite && { billingAccountNo: favourite.account.number } });
  },
  QUICKLINK: ({ person }) => ok({ quickLinks: person?.quickLinks.slice(0, QUICK_LINKS) ?? [] }),
};

export const homeRoutes: Routes = {
  getHomeInfo(context) {
    const { category = '' } = context.query;
    const answer = Object.hasOwn(categories, category) ? categories[category] : undefined;
    return answer?.(context) ?? refuse(404, `No such category: ${category}`);
  },
};
