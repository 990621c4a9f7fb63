import type { Messages } from '@/components/forms/useForm';
import { toOptions } from '@/config/options';
import { alwaysSent, reportParts, type SupportTexts } from '@/config/support/supportForm';

const HOME_ONLY = 'zelvo Home only';
const TECHNICAL = 'Technical';

export const productTypes = toOptions([HOME_ONLY, 'zelvo Mobile only', 'Fixed & mobile convergence (FMC)']);
export const enquiryDetails = toOptions(['Enquiry', 'Feedback', 'Request', 'Complaint']);

/** A technical report is about a mobile line. `product` is the last choice, if there has been one. */
export function enquiryTypes(product?: string) {
  const hasTechnical = product !== undefined && product !== HOME_ONLY;
  return toOptions(['Product Info', 'Bill', 'Installation', 'Orbel Touchpoint', ...(hasTechnical ? [TECHNICAL] : [])]);
}

export const isTechnical = ({ enquiryType }: SupportTexts) => enquiryType === TECHNICAL;

/** The choices of the technical report. Each begins with its first. */
export const selectors = {
  effectedService: ['Data', 'Voice', 'SMS'],
  signalBar: ['Full', 'Low', 'Fluctuate'],
  networkIndicator: ['EDGE', '2G', '4G', '5G'],
  environment: ['Indoor', 'Outdoor', 'Indoor & Outdoor'],
} as const;

const blank = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, '']));

export const emptyForm = {
  ...blank([...alwaysSent, ...reportParts]),
  ...Object.fromEntries(Object.entries(selectors).map(([name, [first]]) => [name, first])),
} as SupportTexts;

/** What the app knows of whoever fills the form in. */
export interface Sender {
  isGuest: boolean;
  accounts: readonly { AccountNumber: string; AccountLabel?: string | null }[];
  /** Is shown and sent, and not asked for. */
  known: Partial<Pick<SupportTexts, 'name' | 'email' | 'accountNumber' | 'mobileNumber'>>;
}

type Name = keyof SupportTexts;

/** No field is checked for its format. */
export function missingOf(values: SupportTexts, { isGuest, accounts }: Sender): Messages<SupportTexts> {
  const typed: Name[] = ['description'];
  const picked: Name[] = ['productType', 'enquiryType', 'enquiryDetails'];
  if (isGuest) typed.push('name', 'accountNumber', 'mobileNumber', 'email');
  if (accounts.length > 1) picked.push('accountNumber');
  if (isTechnical(values)) {
    typed.push('addressLine1', 'addressLine2', 'city', 'postcode');
    picked.push('state');
  }
  const say = (message: string, names: Name[]) => names.filter((name) => !values[name]).map((name) => [name, message]);
  return Object.fromEntries([...say('Please insert this field', typed), ...say('Please select this field', picked)]);
}

/** What was typed into the report goes out with any type of enquiry; its choices only while it shows. */
export const toSend = (values: SupportTexts, { known }: Sender): SupportTexts => ({
  ...values,
  ...known,
  ...(!isTechnical(values) && blank(Object.keys(selectors))),
});
