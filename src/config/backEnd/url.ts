/*
 * Builds the addresses of documents, pictures and pages from a table of hosts and paths. Each
 * entry passes once through `finish`, when the module loads, and comes out as a plain string under
 * the same key; entries marked for the portal get another host outside production. Paths that
 * arrive at run time from a feed take the other way, through `at`, which ties them to one site.
 * The exported `URL` hides the global class of that name in this module, and in an importer that
 * doesn't rename it.
 */
import { API, environment, isProduction } from '@/config/backEnd/api';
import { settings } from '@/config/settings';

const { content } = settings;

/**
 * Each value is put directly before a path that begins with a slash, so it has to carry the scheme
 * and end without a slash. The keys are the only host names that a link may use.
 */
const hosts = {
  main: content.drupalHostname,
  business: content.drupalBizHostname,
  older: content.oldDrupalHostname,
  website: settings.website,
  corporate: settings.corporateWebsite,
  streaming: settings.streamingSite,
};

/**
 * The third element is either `true` or left out. Left out means that the link keeps its host in
 * every environment, so a page that exists only at the content site must not carry it.
 */
type Link = readonly [host: keyof typeof hosts, path: string, isOnPortal?: true];

/**
 * The paths are joined as they stand, with no encoding: spaces and the like have to be written as
 * `%20` here already. `as const` keeps the keys as literal types, from which `URL.drupal` and the
 * agreement lists get their checked names, while `satisfies` still verifies each host and the
 * shape of each entry. Renaming a key therefore shows up as a type error wherever it is used.
 */
const path = {
  technicianIcon: ['main', '/sites/default/files/page/assets/images/vevedoredez/Orbel-Technician-Pin.png'],
  rebate24HoursBanner: ['main', '/sites/default/files/page/assets/images/vevedoredez/banner-guarantee.jpg'],
  rewardTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/TnC%20Zelvo%20Rewards_25092019.pdf'],
  rewardsJoinTnC: [
    'website',
    '/sites/default/files/page/assets/documents/zelvoRewards/TC%20New%20Zelvo%20Rewards%202023.pdf',
  ],
  rewardsFaq: ['website', '/lsds/assets/documents/zelvoRewards/FAQ%20Zelvo%20Rewards_25092019.pdf'],
  smartMapMarker: ['main', '/sites/default/files/page/assets/images/ostra-smartmap-marker.png'],
  bannerSpin: ['main', '/sites/default/files/page/assets/images/vevedoredez/banner-spin-playnow.png'],
  zelvoResidentialTnC: [
    'main',
    '/sites/default/files/page/assets/documents/General-TnC-zelvo-Residential-1-April-2021.docx.pdf',
    true,
  ],
  freeZpbTnC: ['main', '/sites/default/files/page/assets/pdf/fibre/TnCs-Free-zpb_Final.pdf'],
  zpbTnC: [
    'main',
    '/sites/default/files/html/plus-box/doc/TERMS-AND-CONDITIONS-FOR-ZELVO-PLUS-ADD-ON-BOX-SUBSCRIPTION_v1.pdf',
    true,
  ],
  privacyNote: ['main', '/sites/default/files/page/assets/documents/privacynotice.pdf', true],
  privacyNotice: ['main', '/sites/default/files/page/assets/documents/vevedoredez/privacynotice.pdf'],
  generalTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/ORBEL%20General%20TnC.pdf'],
  ligaM: ['main', '/sites/default/files/page/assets/images/vevedoredez/more-for-you-liga-exclusive_1280x856.jpg'],
  vevedoRedezTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/termsandconditions.pdf'],
  homeFibreBroadbandPage: ['main', '/personal/home/fibre-broadband'],
  bizFibreBroadbandPage: ['business', '/business/biz/fibre-broadband'],
  bizZelvoAirPage: ['business', '/business/biz/air', true],
  homeWirelessBroadbandPage: ['main', '/wireless-broadband', true],
  homeTvPage: ['main', '/tv'],
  bizTvPage: ['business', '/business/tv'],
  ostraTermOfUse: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Terms%20of%20Use.pdf'],
  acceptableUsePolicy: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/Acceptable%20Use%20Policy%20-%20Ultimate%20Plan.pdf',
  ],
  valuePlanAcceptableUsePolicy: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/Acceptable%20Use%20Policy%20-%20Value%20Plan.pdf',
  ],
  privacyStatement: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Privacy%20Statement.pdf'],
  storeTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Store_Terms_and_Conditions.PDF'],
  specificTerms: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/Specific%20Terms%20Postpaid%20Consumer%20-%20Ultimate%20Plan_13032019.pdf',
  ],
  specificTermsValuePlan: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/Specific%20Terms%20Postpaid%20Consumer%20-%20Value%20Plan_13032019.pdf',
  ],
  postpaidConsumerService: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/Postpaid%20Consumer%20T%26C%20for%20Mobile%20Service.pdf',
  ],
  doubleQuotaTnC: [
    'main',
    '/sites/default/files/page/assets/documents/vevedoredez/TNC_Double%20Quota%20and%20Hotspot%20Campaign.pdf',
  ],
  zelvoAirTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/TnC%20zelvo%20Air_130919.pdf'],
  deviceBundleTnC: [
    'main',
    '/sites/default/files/page/assets/images/personal/mobile/postpaid/device-bundles/TC-zelvo-Mobile-99-Promo-with-Device_New-devices_9-Feb-2022.pdf',
    true,
  ],
  userGuideAddAccountNumber: [
    'main',
    '/sites/default/files/page/assets/images/vevedoredez/how%20to%20find%20zelvo%20account%20number_updated.png',
  ],
  changePlan: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Change_Plan.pdf'],
  serviceReconnection: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Service_Reconnection.pdf'],
  postpaidPrivacy: ['older', '/sites/default/files/html/assets_mobile/doc/postpaid/Privacy-Notice-14feb.pdf'],
  postpaidTnC: ['older', '/mobile/postpaid/tnc'],
  mobileRoaming: ['website', '/personal/mobile/roaming'],
  internationalDirectDial: ['website', '/personal/mobile/international-direct-dial'],
  businessPostpaidPage: ['website', '/zelvo-en/business/mobile/postpaid.page'],
  moreForYouCampaign: ['main', '/more-for-you'],
  personalizedMessage: ['main', '/personalized-message'],
  relocationMicrosite: ['main', '/zelvo-home-relocation'],
  movingChecklist: ['main', '/sites/default/files/page/assets/pdf/Moving_Checklist.pdf'],
  orbelPrivacyNotice: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Orbel%20Privacy%20Notice.pdf'],
  orbelGeneralTnC: ['main', '/sites/default/files/page/assets/documents/vevedoredez/Orbel%20General%20TnC.pdf'],
  postpaidImportantNotice: [
    'older',
    '/sites/default/files/page/assets/documents/vevedoredez/Rodi/Important%20Notes.pdf',
  ],
  homeBroadbandTnC: ['website', '/personal/home/fibre-broadband/tnc'],
  homeTnC: ['website', '/sites/default/files/html/List-FAQ/Home/General-TnC-zelvo-Home.pdf'],
  tvAppLogo: ['main', '/sites/default/files/page/assets/images/Zelvo%20TV%20-Vertical.png'],
  plusBox: ['older', '/sites/default/files/page/assets/images/campaign/productscreen-zpb.png'],
  netflixLogo: ['streaming', '/ott/lib/logo/netflix.png'],
  disneyLogo: ['streaming', '/ott/lib/logo/disney.png'],
  disneyChangeNumber: ['streaming', '/ott/disneychangeno.aspx'],
  streamingTnC: ['website', '/sites/default/files/page/assets/documents/vevedoredez/TnC_OTT.pdf'],
  corporatePrivacyNotice: ['corporate', '/sites/default/files/Documents/Orbel_Privacy_Notice_2021_0.pdf'],
} as const satisfies Record<string, Link>;

/** Outside production some addresses lie at the portal of the environment instead of the content site. */
function handleURL(address: string): string {
  // Production uses the addresses exactly as the table gives them, so the portal label has no
  // effect there.
  if (isProduction) return address;
  // Only PREPROD has a short form of its own; the others are their name in small letters, so SIT
  // gives `sit` and DEV gives `dev`.
  const label = API.env === 'PREPROD' ? 'pre' : API.env.toLowerCase();
  return address.replace('://', `://portal-${label}.${content.nonProductionLabel}.`);
}

/**
 * The host is joined first because `handleURL` looks for the `://` that comes with it; a bare path
 * would pass through without the portal's name.
 */
const finish = ([host, rest, isOnPortal]: Link) => (isOnPortal ? handleURL(hosts[host] + rest) : hosts[host] + rest);

/** The documents, pictures and pages of the content sites. */
export const URL = {
  zelvoTV: `${hosts.main}/activate`,
  drupalHostname: hosts.main,
  drupalBizHostname: hosts.business,
  oldDrupalHostname: hosts.older,
  drupal: Object.fromEntries(Object.entries(path).map(([key, link]) => [key, finish(link)])) as Record<
    keyof typeof path,
    string
  >,
};

/** A path that a feed gives, as an address of its site: whatever the path says, it leads nowhere else. Empty for none. */
const at =
  (site: string) =>
  (path: string | null | undefined): string =>
    path ? `${site}/${path.replace(/^\/+/, '')}` : '';

/** The pictures and documents of the catalogue. */
export const contentAddress = at(environment.pimcore);

/** Those of promotions and offers. */
export const whatsNewAddress = at(environment.baseWhatsNewURL);
