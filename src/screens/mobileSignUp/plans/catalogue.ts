import type { SignupCatalogue, SignupProduct } from '@/services/types/mobileSignUp';
import type { PlanType } from '@/store/mobileSignUp/ostra';

/** A catalogue without any plan says that none is sold for now. */
export const isSuspended = (catalogue: SignupCatalogue | null) =>
  catalogue?.DisplayProduct.length === 0 && catalogue.PromotionalProduct.length === 0;

export function planTypeOf({ Category, UltimatePlan }: SignupProduct): PlanType {
  if (Category === 'DEVICEBUNDLE') return 'Device Plan';
  return UltimatePlan === 'Y' ? 'Ultimate Plan' : 'Value Plan';
}

/** As plain texts, so that a name that ends in 99 stands before one that ends in 139. */
const byNameDescending = ({ DisplayName: one }: SignupProduct, { DisplayName: other }: SignupProduct) =>
  Number(one < other) - Number(one > other);

/** The plans of a type's list. A type that is not known lists the device plans. */
export function plansOfType({ DisplayProduct }: SignupCatalogue, type: PlanType): SignupProduct[] {
  const listed = type === 'Ultimate Plan' || type === 'Value Plan' ? type : 'Device Plan';
  const plans = DisplayProduct.filter((plan) => planTypeOf(plan) === listed);
  return type === 'Ultimate Plan' ? plans.sort(byNameDescending) : plans;
}
