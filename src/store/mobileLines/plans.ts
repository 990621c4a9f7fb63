import { recordsOf } from '@/services/answers';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { asText } from '@/utils/text';

/** The plans of a catalogue's answer. One without a name goes by its code. */
export const plansFrom = <Plan extends MobilePlanRecord>(plans: readonly Plan[] | null | undefined): Plan[] =>
  recordsOf(plans).map((plan) => ({ ...plan, DisplayName: asText(plan.DisplayName) || asText(plan.ProductCode) }));
