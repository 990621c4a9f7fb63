import { signInIdentity } from '@/services/identityClaims';
import type { PersonalDetails } from '@/services/types/mobileCheckout';
import { birthDateOf, genderOf } from '@/utils/products/mobileOrder';
import { type Address, heldBy } from '../../accounts/accounts';
import { terrace } from '../../accounts/newAccount';
import { capitalOk, refuse } from '../../core/answers';
import type { RouteContext, Routes } from '../../types';

/** What the holder of a passport leaves for each line. */
export const PASSPORT_DEPOSIT_CENTS = 300_00;

/** The identity of the caller that a request names: the personal one, or that of their business. */
export const ownIdentity = ({ person, body }: RouteContext) =>
  ['personal', 'business']
    .map((userType) => signInIdentity(person.claims, userType))
    .find(({ idValue }) => idValue && idValue === body.IdValue);

/** Of whom the mobile system keeps a file although their accounts are gone. Its address has lost the street. */
const formerCustomers: Record<string, Address> = { ravi: { ...terrace, streetType: '', street: '' } };

export function addressOnFile({ person, operator }: RouteContext, idValue: string): Address | undefined {
  const own = heldBy(person, operator.accounts).find(
    ({ account: { customer }, link }) => !link && customer.system === 'QUASOR' && customer.idValue === idValue,
  );
  return own?.account.address ?? formerCustomers[person.id];
}

const toLine = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

const toFile = (idType: string, idValue: string, address: Address): PersonalDetails => ({
  OrbelPrimaryCustomerIDType: idType,
  OrbelCustomerIDNumber: idValue,
  OrbelGender: genderOf(idValue),
  OrbelCountry: 'MY',
  OrbelDateOfBirth: birthDateOf(idValue)?.format('YYYY-MM-DD') ?? '1988-03-21',
  OrbelPreferredLanguage: 'en-my',
  BillingAccount: {
    AddressLine1: toLine(address.unit, address.building),
    AddressLine2: toLine(address.streetType, address.street),
    City: address.city,
    Country: 'MY',
    PostalCode: address.postcode,
    State: address.state,
  },
});

/** What the checkout of any mobile order asks about its customer. */
export const customerRoutes: Routes = {
  retrieveQuasorPersonalDetails(context) {
    const { idType, idValue } = ownIdentity(context) ?? {};
    if (!idType || !idValue) return refuse(403, 'This is not an ID of yours', 'NOT_YOURS');
    const address = addressOnFile(context, idValue);
    const deposit = { Description: 'Foreigner Deposit', DepositFee: PASSPORT_DEPOSIT_CENTS / 100, TaxCode: 'OS' };
    return capitalOk({
      ...(address && toFile(idType, idValue, address)),
      Deposit: idType === 'Passport' ? deposit : undefined,
    } satisfies PersonalDetails);
  },
};
