/*
 * Builds the records of the 5G postpaid plans from a name, a monthly fee and a data allowance. The
 * maker is called in two steps: the first binds the function that places paths on the site, the
 * second fills in the defaults and then lays the partial record over them, so whatever a plan
 * states itself wins. Some defaults hang on the fee, with one limit at 89 for the group offering
 * and another above 100 for the hotspot, add-ons and banner. Features and add-ons are kept as JSON
 * text, not as objects.
 */
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import type { PlanFeature } from '@/utils/products/planFacts';
import { offeringIdOf } from '../accounts/services';
import { pictureOf } from '../core/pictures/pictures';
import { type AtSite, sitePages } from '../core/sitePages';

/** `data` is the monthly allowance, such as "60GB". */
export const featuresOf = (data: string, hotspot = '10GB'): PlanFeature[] => [
  { type: 'Data', quota: data, desc: `${data} 5G and 4G data` },
  { type: 'Calls', quota: 'Unlimited', desc: 'Unlimited calls to all networks' },
  { type: 'SMS', quota: '100', desc: 'SMS a month' },
  { type: 'Hotspot', desc: `${hotspot} for your hotspot` },
  { type: 'Contract', desc: 'No contract' },
  { type: 'SIM', desc: 'Free SIM card and delivery' },
];

/**
 * The first entry is a heading without an amount. Both layouts below embed this list, so a change
 * here shows in the two of them.
 */
const dataPasses = [
  { HeaderTitle: 'Data' },
  { desc: '10GB Add-On', Amount: 'RM 10' },
  { desc: '30GB Add-On', Amount: 'RM 25' },
];

/** The two layouts of a plan's add-ons. */
const addOnTables = {
  flat: JSON.stringify(dataPasses),
  grouped: JSON.stringify([
    { Hotspot: [{ HeaderTitle: 'Hotspot' }, { desc: '5GB Hotspot', Amount: 'RM 8' }] },
    { Data: dataPasses },
  ]),
};

/** Makes the record of a plan: what is not said of it is as usual. Fees are in ringgit. */
export const planMaker =
  (atSite: AtSite) =>
  (name: string, fee: number, data: string, more: Partial<MobilePlanRecord> = {}): MobilePlanRecord => ({
    OfferingId: offeringIdOf(name),
    ProductCode: `PC${offeringIdOf(name).slice(2)}`,
    PlanName: name,
    OfferingName: name,
    DisplayName: name,
    Category: '5G_POSTPAID',
    AccProdType: 'SS',
    AcctFlag: 'Postpaid',
    PlanFee: fee,
    MonthlyFee: fee,
    OriginalFee: null,
    UpfrontFee: 0,
    PlanTax: 0,
    PlanTaxCode: 'SV',
    SuppRelation: null,
    GroupOffering: fee >= 89 ? `GO${fee}` : null,
    PlanFeaturesDesc: JSON.stringify(featuresOf(data, fee > 100 ? '50GB' : '10GB')),
    AddOn: fee > 100 ? addOnTables.grouped : addOnTables.flat,
    PlanBanner: atSite(pictureOf(fee > 100 ? 'plan-night' : 'plan-day')),
    PlanTagline: `${data} on 5G`,
    Faq: atSite(sitePages.postpaid.path),
    Tnc: atSite(`${sitePages.postpaid.path}/tnc`),
    ...more,
  });

/** The 5G postpaid plans. */
export function makeMobilePlans(atSite: AtSite): MobilePlanRecord[] {
  // A fee of 99 gives the group offering GO99 but still the flat add-ons, as it is over 89 and not
  // over 100; 129 gives GO129 and the grouped ones. The product code is derived from the name, not
  // from an overridden OfferingId, which is why the supplementary plan states both.
  const plan = planMaker(atSite);
  return [
    plan('zelvo Mobile 39', 39, '20GB'),
    plan('zelvo Mobile 59', 59, '30GB', { AddOn: null }),
    plan('zelvo Mobile 69', 69, '40GB'),
    plan('zelvo Mobile 79', 79, '50GB'),
    plan('ZEL5G Postpaid 89', 89, '55GB'),
    plan('zelvo Mobile 99', 99, '60GB'),
    plan('zelvo Mobile 129', 129, '150GB', { OriginalFee: 149, PlanTag: 'Most popular' }),
    plan('zelvo Mobile 159', 159, '250GB'),
    plan('zelvo Mobile 199', 199, 'Unlimited', { PlanTag: 'New' }),
    plan('zelvo World 249', 249, 'Unlimited'),
    plan('ZEL5G Postpaid Supplementary 39', 39, '25GB', {
      OfferingId: 'PO7039',
      ProductCode: 'PC7039',
      Category: '5G_SUPP',
      SuppRelation: '5G_SUPP',
      UpfrontFee: 39,
    }),
  ];
}
