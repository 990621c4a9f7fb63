/*
 * Answers a request for a named list of values, wrapping each plain value in an object, or refuses
 * with 404.
 */
import type { ListedValue } from '@/services/api/serviceApi';
import { valueLists } from '../model/valueLists';
import { ok, refuse } from './answers';
import type { Routes } from './routes';

export const valueListRoutes: Routes = {
  getListOfValue({ query: { category = '' } }) {
    // Looks at own keys only, so that a category such as "constructor" does not find an inherited
    // member.
    const values = Object.hasOwn(valueLists, category) ? valueLists[category] : undefined;
    return values ? ok(values.map((value): ListedValue => ({ value }))) : refuse(404, `No such list: ${category}`);
  },
};
