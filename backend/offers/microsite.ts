/*
 * Builds the microsite's document of plans, nested by bundle and then by speed. A local helper
 * fills in what the plans share, and each entry adds its own label and the target of its button.
 * Pictures and public pages go through atSite, so their addresses follow the operator's settings.
 */
import type { MicrositeDocument, MicrositePlan } from '@/services/types/offers';
import { pictureOf } from '../core/pictures/pictures';
import { type AtSite, sitePages } from '../core/sitePages';

/** The plans of the microsite, by bundle and speed. Their buttons lead into the app, or to the public site. */
export function microsite(atSite: AtSite): MicrositeDocument {
  // The spread comes last, so an entry can replace a default such as the button text.
  const plan = (planName: string, planPrice: string, more: Partial<MicrositePlan>): MicrositePlan => ({
    planLabelText: '',
    planIcon: atSite(pictureOf('device-router')),
    planName,
    planPrice,
    CTAButton: 'UPGRADE NOW',
    detailsTitle: 'What you get',
    detailsDescription: 'Unlimited data. Router with Wi-Fi 6. Free installation',
    tvAppsImages: atSite(pictureOf('packs')),
    ...more,
  });
  // One object inside an array, and a list of plans under each speed, even where there is one.
  return [
    {
      Broadband: {
        '300 Mbps': [plan('zelvo Home 300Mbps', '129', { planLabelText: 'Most wanted', CTAPath: 'AccountChangePlan' })],
        '500 Mbps': [plan('zelvo Home 500Mbps', '159', { planLabelText: 'Best value', CTAPath: 'AccountChangePlan' })],
        '1 Gbps': [
          plan('zelvo Home 1Gbps', '289', { CTAButton: 'FIND OUT MORE', CTALinks: atSite(sitePages.fibre.path) }),
        ],
      },
      Entertainment: {
        '300 Mbps': [plan('zelvo Home 300Mbps with TV', '169', { planLabelText: 'New', CTAPath: 'FrelVuxForm' })],
      },
    },
  ];
}
