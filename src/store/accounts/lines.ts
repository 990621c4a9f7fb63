import type { ServiceAccount, SubscribedAddOn } from '@/services/types/accounts';

/** A mobile line that belongs to a service: its own, or another one of its group. */
export function lineOf(service: ServiceAccount, number: string) {
  if (number === service.ServiceID) {
    return { subscriberId: service.SubscriberId, addOns: service.SubscribedAddOns ?? [] };
  }
  const member = service.GroupMembers?.find(({ MemberServiceID }) => MemberServiceID === number);
  return member && { subscriberId: member.MemberSubscriberId, addOns: member.SubscribedAddOns ?? [] };
}

export const isSwitchedOn = ({ IsActivated }: Pick<SubscribedAddOn, 'IsActivated'>) =>
  String(IsActivated).toLowerCase() === 'enabled';

/** The number of a line with the country's prefix, which the back end keeps it without. */
export const toMsisdn = (number: string) => (number.startsWith('0') ? `6${number}` : number);

const serialOf = ({ Products }: ServiceAccount, product: string) =>
  Products?.findLast(({ ProductName }) => ProductName === product)?.SerialNumber;

/** The login of a service to the internet, by which streaming apps know it. */
export const internetLogin = (service: ServiceAccount) => serialOf(service, 'Internet');

/** The same for television. */
export const tvLogin = (service: ServiceAccount) => serialOf(service, 'zelvo TV');
