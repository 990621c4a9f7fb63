import type { DeviceInfo, MobilePlanRecord } from '@/services/types/mobileLines';
import type {
  toBillingDetails,
  toDeliveryAddress,
  toFinalizeDetails,
  toPersonalDetails,
} from '@/utils/products/mobileOrder';
import type { OwnLine } from '../mobile';

/** What an existing customer orders for one of their lines, at the operator's own prices. */
export interface Cart {
  line: OwnLine;
  device?: DeviceInfo;
  /** The line's new plan, or that of the lines which join it. */
  plan?: MobilePlanRecord;
  members: { number: string; isPortIn: boolean; cents: number }[];
  /** What is to be paid at once. */
  cents: number;
}

/** What the steps of an existing customer's order have saved so far. */
export interface Checkout {
  cart?: Cart;
  profile?: {
    PersonalDetails: ReturnType<typeof toPersonalDetails>;
    BillingDetails: ReturnType<typeof toBillingDetails>;
  };
  /** A new cart needs it again. */
  delivery?: ReturnType<typeof toDeliveryAddress>;
  isFinal?: boolean;
  opinion?: ReturnType<typeof toFinalizeDetails>;
}
