/*
 * Checks the offers through the operator's routes, as the app would call them. One table pins the
 * exact eligibility flags by customer and question, another test holds the flags against the
 * campaigns on offer, and the last parses the promotions feed. Each call of openOperator stands
 * apart from the others in these tests.
 */
import { DomUtils, parseDocument } from 'htmlparser2';

import type { CampaignOffer, EligibilityEntry } from '@/services/types/offers';
import { openOperator } from '../testing/customer';

/**
 * Asks as the given person and keeps only the flags, so that priorities play no part in the
 * comparison.
 */
async function flagsOf(person: string, Action: string): Promise<string[][]> {
  const { body } = await openOperator().as(person)('campaignCheckEligible', { body: { Action } });
  return body.Response.CampaignEligibilityList.map(({ EligibilityFlags }: EligibilityEntry) => EligibilityFlags);
}

// Flags are compared in order: category, verdict and, where an account is meant, its number. MESH
// answers for both of aina's fibre accounts, the other fibre words for the first alone. The word
// "constructor" exists on every plain object and must still find no campaign.
test.each([
  [
    'aina',
    'CROSSCAMPAIGN,MESH,ZPB,ZPBRM0,5G,TVPACK',
    [
      ['CROSSCAMPAIGN', 'ELIGIBLE'],
      ['OSTRADEVICEBUNDLE', 'ELIGIBLE'],
      ['REWARD', 'ELIGIBLE', '1000100001'],
      ['MESH', 'ELIGIBLE', '1000100001'],
      ['MESH', 'NOT ELIGIBLE', '1000100002'],
      ['ZPB', 'ELIGIBLE', '1000100001'],
      ['ZPBRM0', 'ELIGIBLE', '1000100001'],
      ['5G', 'ELIGIBLE', '4000400001'],
      ['TV PACKS', 'ELIGIBLE', '1000100001'],
    ],
  ],
  ['aina', 'SMARTDEVICE', [['SMARTDEVICE', 'ELIGIBLE', '1000100001']]],
  ['aina', 'MESH WIFI 6', [['MESH WIFI 6', 'ELIGIBLE', '1000100001']]],
  ['aina', 'SMARTHOME', [['SMARTHOME', 'ELIGIBLE', '1000100001']]],
  ['aina', 'constructor', []],
  // Whose only fibre account belongs to somebody else.
  ['marco', 'MESH', []],
])('%s may take part in these campaigns of %s', async (person, asked, flags) => {
  expect(await flagsOf(person, asked)).toEqual(flags);
});

test('every category that customers are asked about has its campaign', async () => {
  const categories = (await openOperator().as('aina')('getOfferData')).body.map(
    ({ campaignCategory }: CampaignOffer) => campaignCategory,
  );
  // TVPACK is the word asked, but its flag says TV PACKS, and it is the flag that must match a
  // category.
  const asked = await flagsOf('aina', 'CROSSCAMPAIGN,MESH,ZPB,ZPBRM0,5G,TVPACK,SMARTDEVICE,SMARTHOME');
  // Rewards have screens of their own.
  const missing = asked.map(([category]) => category).filter((category) => !categories.includes(category));
  // An exact list: a flag whose category has no campaign would show up here beside REWARD.
  expect(missing).toEqual(['REWARD']);
});

test('the promotions are a feed of texts, whatever signs they hold', async () => {
  const { body } = await openOperator().as('aina')('getCampaigns');
  // XML mode keeps the case of tag names and gives no tag an HTML meaning.
  const items = DomUtils.getElementsByTagName('item', parseDocument(body, { xmlMode: true }));
  const textsOf = (name: string) =>
    items.map((item) => DomUtils.textContent(DomUtils.getElementsByTagName(name, item)));
  expect(textsOf('field_banners_category')).toEqual(['', 'OSTRAMOBILE', 'REWARD', 'ZELVO_TV', '', '']);
  // The b tags must come back as characters. Were they parsed as elements, textContent would drop
  // them.
  expect(textsOf('field_banners_footer')[0]).toBe('Mesh Wi-Fi and Plus Box together from <b>RM 20</b> a month');
  // Exactly one promotion goes without a date.
  expect(textsOf('promo-date').filter((date) => !date)).toHaveLength(1);
});
