import { whatsNewAddress } from '@/config/backEnd/url';
import type { CampaignOffer, EligibilityEntry } from '@/services/types/offers';
import type { EligibilityRow, EligibleOffer } from '@/store/offers/offer';
import { asText } from '@/utils/text';

/** Campaigns that the back end is asked about together. */
export interface CampaignGroup {
  Action: string;
  /** Stands where the back end names no account. */
  noAccount: string;
  /** What an eligible row without a priority has. */
  priority: string;
}

const alone = { noAccount: 'NO ACC NO', priority: '1' };

export const campaignGroups: CampaignGroup[] = [
  {
    Action: 'CROSSCAMPAIGN,MESH,ZPB,ZPBRM0,5G,TVPACK',
    noAccount: 'No Account No',
    priority: 'NO PRIORITY',
  },
  { Action: 'SMARTDEVICE', ...alone },
  { Action: 'MESH WIFI 6', ...alone },
  { Action: 'SMARTHOME', ...alone },
];

export const toRow =
  ({ noAccount, priority }: CampaignGroup) =>
  ({ EligibilityFlags: flags, Priority }: EligibilityEntry): EligibilityRow => [
    // The account may come as a number.
    ...flags.map(asText),
    ...(flags.length < 3 ? [noAccount] : []),
    Priority ?? (flags[1] === 'ELIGIBLE' ? priority : 'NO PRIORITY'),
  ];

/** What the feed lacks stays away. */
const addressOf = (path?: string) => path && whatsNewAddress(path);

/** The campaigns that the rows admit, each as often as they do: a customer may take part with several accounts. */
export function joinOffers(campaigns: CampaignOffer[], rows: EligibilityRow[]): EligibleOffer[] {
  const offers: EligibleOffer[] = [];
  for (const campaign of campaigns) {
    const { campaignCategory } = campaign;
    for (const [category, status, userBillingAccountNo = '', priority = ''] of rows) {
      // The newest mesh devices have no campaign of their own: theirs is that of mesh, unless it is offered already.
      const isNewestMesh =
        category === 'MESH WIFI 6' &&
        campaignCategory === 'MESH' &&
        !offers.some((offer) => offer.campaignCategory === 'MESH');
      if (status !== 'ELIGIBLE' || !(category === campaignCategory || isNewestMesh)) continue;
      offers.push({
        ...campaign,
        campaignBannerurl: addressOf(campaign.campaignBannerurl),
        campaignFaqLink: addressOf(campaign.campaignFaqLink),
        campaignTncLink: addressOf(campaign.campaignTncLink),
        campaignWarrantyPolicy: addressOf(campaign.campaignWarrantyPolicy),
        userBillingAccountNo,
        priority,
      });
    }
  }
  return offers;
}
