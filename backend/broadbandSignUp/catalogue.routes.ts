/*
 * Answers the two catalogue requests: the plans of a speed, and the extras of one plan, with a 404
 * where those can't be had.
 */
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';
import { extrasOf, offerWith, plansOf } from './catalogue';

export const homeCatalogueRoutes: Routes = {
  getOstraHomeProductList: ({ query, operator }) => ok(plansOf(query.speed, operator.atSite)),
  getProductAddOn({ query, operator }) {
    const plan = offerWith(query.planId);
    return plan && plan.lacks !== 'extras' ? ok(extrasOf(plan, operator.atSite)) : refuse(404, 'No Data Found');
  },
};
