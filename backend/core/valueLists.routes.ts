/*
 * Answers with one named list, wrapping its texts as objects with a `value`; an inherited name
 * such as `toString` gets a 404, not a function.
 */
import type { ListedValue } from '@/services/api/serviceApi';
import type { Routes } from '../types';
import { ok, refuse } from './answers';
import { valueLists } from './valueLists';

export const valueListRoutes: Routes = {
  getListOfValue({ query: { category = '' } }) {
    const values = Object.hasOwn(valueLists, category) ? valueLists[category] : undefined;
    return values ? ok(values.map((value): ListedValue => ({ value }))) : refuse(404, `No such list: ${category}`);
  },
};
