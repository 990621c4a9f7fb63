import type { screenEvents } from '@/config/analytics/engagementEvents';
import type { EventId } from '@/config/analytics/events';

/** The category of the Plus Box at no charge, which is redeemed rather than ordered. */
export const FREE_BOX = 'ZPBRM0';

/** The newest mesh devices are a part of the mesh offer, but the back end has words of their own for them. */
export const MESH_6 = {
  deviceType: 'Mesh WiFi 6',
  spelling: { products: 'Mesh WiFi 6', openOrder: 'Mesh Wifi 6', order: 'MESH WIFI 6' },
} as const;

/** A row under "Support". `field` holds its address; `isLink`: a page that opens outside, not a document. */
export interface DocumentRow<Field extends string> {
  title: string;
  icon: 'fa:info-circle' | 'fa:question-circle' | 'fa:file-text' | 'fa:shield';
  field: Field;
  isLink?: true;
}

const rowWith =
  (icon: DocumentRow<string>['icon'], usualTitle: string) =>
  <Field extends string>(field: Field, title = usualTitle): DocumentRow<Field> => ({ title, icon, field });

const specification = rowWith('fa:info-circle', 'Product Specifications Details');
const faq = rowWith('fa:question-circle', 'Frequently Asked Questions');
const terms = rowWith('fa:file-text', 'Terms and Conditions');
const warranty = rowWith('fa:shield', 'Warranty Policy');

type Engagement = keyof typeof screenEvents;

/** All in which the ordering of one kind of add-on differs from that of another. */
export interface AddonCategory {
  /** Every service of the back end spells the category its own way. */
  spelling: { services?: string; products: string; openOrder: string; order: string };
  servicesCaption: string;
  servicesBanner?: string;
  productsCaption: string;
  /** Its devices come from a stock, which is asked, and reserved before the order. */
  isSmart?: true;
  /** What the customer agrees to: the terms and the order, the installation besides, or the items of the free box. */
  consents: 'usual' | 'smartHome' | 'freeBox';
  deliveryTime: string;
  /** For the engagement service, by the step that the customer takes. Analytics hears of the product too. */
  events: {
    service?: Engagement;
    product?: Engagement & EventId<'api1'>;
    next?: Engagement;
    submit?: Engagement;
    completed?: Engagement;
  };
  deviceDocuments: DocumentRow<
    'deviceSpec' | 'campaignFaqLink' | 'campaignTncLink' | 'warrantyPolicy' | 'campaignWarrantyPolicy'
  >[];
  subscribedDocuments: DocumentRow<'deviceSpec' | 'faqLink' | 'tncLink' | 'warrantyPolicy'>[];
}

const bannerFor = (what: string) => `Here are your eligible Zelvo Home account(s) for ${what}`;

const boxDocuments = [
  specification('deviceSpec'),
  faq('campaignFaqLink'),
  terms('campaignTncLink'),
  warranty('warrantyPolicy'),
];

/** A category that came after this version of the app. No services and no products are asked for. */
const unknown: AddonCategory = {
  spelling: { products: '', openOrder: 'SMARTHOME', order: 'smartdevice' },
  servicesCaption: 'Get Smart Home',
  servicesBanner: bannerFor('Smart Home.'),
  productsCaption: 'Available Products',
  consents: 'usual',
  deliveryTime: 'Receive within 3 to 7 working days',
  events: {},
  deviceDocuments: [],
  subscribedDocuments: [],
};

const addonCategories: Record<string, AddonCategory> = {
  MESH: {
    spelling: { services: 'mesh', products: 'mesh', openOrder: 'mesh', order: 'mesh' },
    servicesCaption: 'Get Mesh Wi-Fi',
    servicesBanner: bannerFor('Mesh Wi-Fi add on'),
    productsCaption: 'Mesh Wi-Fi Models',
    consents: 'usual',
    deliveryTime: 'Receive within 3 to 7 working days',
    events: { service: 'SA06', product: 'SA03', next: 'SA19', submit: 'SA22', completed: 'SA25' },
    deviceDocuments: [{ ...specification('deviceSpec'), isLink: true }, faq('campaignFaqLink', 'FAQ and T&C')],
    subscribedDocuments: [
      { ...specification('deviceSpec', 'View Product Specifications Details'), isLink: true },
      faq('tncLink', 'FAQ & TnC'),
    ],
  },
  ZPB: {
    spelling: { services: 'zpb', products: 'zpb', openOrder: 'zpb', order: 'zpb' },
    servicesCaption: 'zelvo TV Box',
    servicesBanner: bannerFor('Zelvo TV Box.'),
    productsCaption: 'Zelvo TV Product List',
    consents: 'usual',
    deliveryTime: 'Receive within 3 to 7 working days',
    events: { service: 'SA08', product: 'CG19', next: 'SA20', submit: 'SA23', completed: 'SA26' },
    deviceDocuments: boxDocuments,
    subscribedDocuments: [
      specification('deviceSpec', 'View Product Specifications Details'),
      faq('faqLink'),
      terms('tncLink', 'Terms & Conditions'),
      warranty('warrantyPolicy'),
    ],
  },
  [FREE_BOX]: {
    spelling: { services: 'zpbrm0', products: 'ZPBRM0', openOrder: 'ZPBRM0', order: 'ZPBRM0' },
    servicesCaption: 'Get Smart Home',
    productsCaption: 'Available Products',
    consents: 'freeBox',
    deliveryTime: 'Receive within 7 working days',
    events: {},
    deviceDocuments: boxDocuments,
    subscribedDocuments: [specification('deviceSpec'), faq('faqLink'), terms('tncLink'), warranty('warrantyPolicy')],
  },
  SMARTDEVICE: {
    spelling: { services: 'smart device', products: 'SMARTDEVICE', openOrder: 'smartdevice', order: 'smartdevice' },
    servicesCaption: 'Get Smart Device',
    servicesBanner: bannerFor('Smart Device.'),
    productsCaption: 'Get Smart Device',
    isSmart: true,
    consents: 'usual',
    deliveryTime: 'Receive within 14 working days',
    events: { service: 'SA05', next: 'SA18', submit: 'SA21', completed: 'SA24' },
    deviceDocuments: [faq('campaignFaqLink'), terms('campaignTncLink')],
    subscribedDocuments: [faq('faqLink'), terms('tncLink')],
  },
  SMARTHOME: {
    spelling: { services: 'smart home', products: 'SMARTHOME', openOrder: 'SMARTHOME', order: 'smarthome' },
    servicesCaption: 'Get Smart Home',
    servicesBanner: bannerFor('Smart Home.'),
    productsCaption: 'Get Smart Home',
    isSmart: true,
    consents: 'smartHome',
    deliveryTime: 'Receive within 14 working days',
    events: { service: 'SA10', next: 'SA27', submit: 'SA21' },
    deviceDocuments: [faq('campaignFaqLink'), terms('campaignTncLink'), warranty('campaignWarrantyPolicy')],
    subscribedDocuments: [],
  },
};

/** By the category of a campaign, or of a subscribed add-on. */
export const addonCategoryOf = (category = ''): AddonCategory =>
  (Object.hasOwn(addonCategories, category) && addonCategories[category]) || unknown;
