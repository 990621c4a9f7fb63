import { type EventId, events } from '@/config/analytics/events';
import { settings } from '@/config/settings';
import { fill } from '@/utils/text';

export type EventFields = Record<string, unknown>;

export interface AnalyticsEvent {
  category: string;
  action: string;
  label: string;
  description?: string;
}

// In these two a value that is not there reads as nothing.
const readsNothing: string[] = ['R14', 'R15'];

/** The event of an id with its values filled in; nothing for an id that the table lacks. */
export function GALOGS({ id, ...fields }: { id: EventId | (string & {}) } & EventFields): AnalyticsEvent | undefined {
  if (!Object.hasOwn(events, id)) return undefined;
  const subscribe = 'addOnEnable' in fields ? { addOnEnable: fields.addOnEnable ? 'SUBSCRIBE' : 'UNSUBSCRIBE' } : {};
  const blank = readsNothing.includes(id)
    ? { merchantName: fields.merchantName ?? '', rewardsItem: fields.rewardsItem ?? '' }
    : {};
  const values = { website: settings.websiteDomain, ...fields, ...subscribe, ...blank };
  const [category, action, label, description] = events[id as EventId].map((text) => fill(text, values, String)) as [
    string,
    string,
    string,
    string,
  ];
  return { category, action, label, description };
}

/** What a payment was for, as analytics gets it. */
export interface PaymentFeedback {
  /** What the customer was told. */
  Trigger: string;
  paid_amount?: string;
  planName?: string | null;
  products?: { ProductName: string; SerialNumber: string }[];
  subscribedAddOns?: { Name: string | null }[];
}

interface PaymentEvent extends AnalyticsEvent {
  feedbackInfo?: PaymentFeedback;
}

const paymentEvents = {
  PN36: (feedbackInfo) => ({ label: 'PAY_SUCCESS', description: 'Thank You', feedbackInfo }),
  PN37: (feedback) => ({ label: 'PAY_UNSUCCESS', description: feedback?.Trigger || 'unsuccess' }),
  PN38: () => ({
    label: "Clicked 'Buy Now' on Thank You page Special For You banner",
    description: "Button click 'Buy Now' at Special For You banner in payment status screen",
  }),
} satisfies Record<string, (feedback?: PaymentFeedback) => Partial<PaymentEvent>>;

/** The event that tells how a payment ended. */
export const GAPAYMENTLOGS = ({
  id,
  feedbackInfo,
}: {
  id: keyof typeof paymentEvents;
  feedbackInfo?: PaymentFeedback;
}): PaymentEvent => ({
  category: 'PAY_NOW_MODULE',
  action: 'PAYMENT_STATUS',
  ...paymentEvents[id](feedbackInfo),
});

/** The event of a home broadband order that was taken. It has a shape of its own. */
export const homePurchase = (orderId: string) => ({
  action: 'home_purchase',
  orderId,
  description: `User tap Submit order button and success submit order [${orderId}]`,
});

const screenNames: Record<string, string> = {
  HomeScreen: 'Home',
  AccountAdd: 'Link Account | Add Account',
  ProfileValidation: 'Notification | Account Verification',
  PayScreen: 'Pay for Anyone | Bill Payment',
  zelvoHomeMain: 'Zelvo Home',
  zelvoHomePlanDetails: 'Zelvo Home | Product Details',
  SearchAddress: 'Zelvo Home | Select Location',
  SelectHouse: 'Zelvo Home | Select House',
  zelvoHomeCustomerProfile: 'Zelvo Home | Verify Personal Details',
  zelvoHomeOtpVerifyCode: 'Zelvo Home | Submit Verification',
  zelvoHomeAddOn: 'Zelvo Home | Customise Plan',
  zelvoHomeReviewOrder: 'Zelvo Home | Review Order',
  zelvoHomeOrderSubmitted: 'Zelvo Home | Thank You',
  zelvoMobileMain: 'Zelvo Mobile',
  PlanList: 'Zelvo Mobile | Product List',
  PlanDetails: 'Zelvo Mobile | Product Details',
  OstraNewStackWeb: 'Zelvo Mobile | Choose Purchase Type',
};

/** How analytics names a screen. */
export const GASCREENS = ({ data }: { data: string }) => ({
  className: data,
  customScreenName: Object.hasOwn(screenNames, data) ? (screenNames[data] as string) : data,
});
