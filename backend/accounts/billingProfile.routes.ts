/*
 * Reads the phone number of a billing profile and changes its email, phone or address. Two kinds
 * of update arrive, one in plain text and one with encrypted contact fields; both are reduced to a
 * `Change` and handed to `change`, which writes to the shared account object or refuses. The
 * routes run behind `onOwnAccount`, so a customer who has the account only through a link is
 * turned away first. Reference numbers are made in the `done` callback, after the write, so a
 * refused change uses none up.
 */
import { stateCodes } from '@/config/states';
import type {
  BillingProfileCase,
  BillingProfileResponse,
  BillingProfileUpdate,
  FibreAddress,
  TelephonyAddress,
} from '@/services/types/accountChanges';
import type { SystemName } from '@/services/types/accounts';
import { decryptValue } from '@/utils/secrets/cipher';
import { capitalOk, ok, refuse } from '../core/answers';
import type { GatewayAnswer, RouteContext, Routes } from '../types';
import type { Account, Address } from './accounts';
import { onOwnAccount } from './onAccount';

type Change = Partial<Pick<Account, 'email' | 'phone' | 'address'>>;

/**
 * An empty list means that nothing can be changed for that system. One field outside the list
 * refuses the whole request: for DORVAN an email sent together with a phone is turned down, though
 * the email alone would pass.
 */
const changeable: Record<SystemName, (keyof Change)[]> = {
  KELVA: ['email', 'phone', 'address'],
  DORVAN: ['email', 'address'],
  ZAZIDU: [],
  QUASOR: ['email', 'phone', 'address'],
};

/** Makes the change and answers, or refuses: a number has to be proved by a code first, once for each change. */
function change(account: Account, wanted: Change, { operator }: RouteContext, done: () => GatewayAnswer) {
  // Falsy values count as not asked for, so an empty string never clears an email or a phone. An
  // address is an object and counts even when its parts are empty.
  const fields = (Object.keys(wanted) as (keyof Change)[]).filter((field) => wanted[field]);
  if (fields.length === 0 || !fields.every((field) => changeable[account.customer.system].includes(field))) {
    return refuse(400, 'This can not be changed here');
  }
  // The proof is taken only after the fields are known to be allowed, so a request refused above
  // leaves it for the next try.
  if (wanted.phone && !operator.codes.takeProof(wanted.phone)) {
    return refuse(403, 'The number is not verified', 'NOT_VERIFIED');
  }
  // Nothing is written before all checks have passed, so a change is made whole or not at all. An
  // address is replaced, not merged: a floor that the request leaves out is gone afterwards.
  for (const field of fields) Object.assign(account, { [field]: wanted[field] });
  return done();
}

const fromFibre = (given: FibreAddress): Address => ({
  unit: given.UnitNumber,
  floor: given.FloorNo,
  building: given.BuildingName,
  streetType: given.StreetType,
  street: given.StreetName,
  section: given.Section,
  postcode: given.PostalCode,
  city: given.City,
  state: given.State,
});

const fromTelephony = (given: TelephonyAddress): Address => ({
  unit: given.OrbelBAddressNum,
  floor: given.OrbelBFloor,
  building: given.OrbelBBuildingName,
  streetType: given.OrbelBStreetType,
  street: given.StreetAddress,
  section: given.Section,
  postcode: given.PostalCode,
  city: given.City,
  state: given.State,
});

type Contact = BillingProfileCase['accountProfileUpdate']['billContactInformation'];

/**
 * Looks the table up backwards, from code to name. The first name wins if several share a code,
 * and an unknown code gives undefined, on which `fromCase` falls back to the old state.
 */
const stateOf = (code: Contact['state']) => Object.entries(stateCodes).find(([, known]) => known === code)?.[0];

/** The mobile system's staff keep the state that they have when they can't tell the new one. */
const fromCase = (given: Contact, before: Address): Address => ({
  unit: given.house_Unit_Lot ?? '',
  floor: given.level_FloorNo,
  building: given.buildingName,
  streetType: given.streetType ?? '',
  street: given.streetName ?? '',
  section: given.section,
  postcode: given.postalCode ?? '',
  city: given.city ?? '',
  state: stateOf(given.state) ?? before.state,
});

const update = onOwnAccount(
  ({ body }) => body.UpdateBillingProfileRequest?.BillingAccountNo,
  ({ account }, context) => {
    const { UpdateBillingProfileRequest: request }: BillingProfileUpdate = context.body;
    const fibre = request.BillingProfileKELVA?.SBLAddressCreate;
    const telephony = request.DORVANAddressRequest;
    // The fibre address wins when both kinds are sent. With neither, `address` stays undefined and
    // `change` leaves the old one alone.
    const wanted = {
      email: request.BillingEmailTO ?? request.OrbelBEmailAddress,
      phone: request.MobileNo,
      address: fibre ? fromFibre(fibre) : telephony && fromTelephony(telephony),
    };
    return change(account, wanted, context, () => capitalOk({ SRNumber: context.operator.newReference('SR') }));
  },
);

const openCase = onOwnAccount(
  ({ body }) => decryptValue(String(body.caseCreationDetails?.billingAccountNo ?? '')),
  ({ account }, context) => {
    const { accountProfileUpdate }: BillingProfileCase = context.body;
    const contact = accountProfileUpdate?.billContactInformation ?? {};
    // The street name decides whether there is a new address: a contact with only a new postcode
    // changes no address. Email and phone are decrypted only when they were sent.
    const wanted = {
      email: contact.email && decryptValue(contact.email),
      phone: contact.mobilePhone && decryptValue(contact.mobilePhone),
      address: contact.streetName ? fromCase(contact, account.address) : undefined,
    };
    return change(account, wanted, context, () => ok({ caseId: context.operator.newReference('CS') }));
  },
);

/** Where the bills of an account go, and how its owner is reached. */
export const billingProfileRoutes: Routes = {
  retrieveBillingProfile: onOwnAccount(
    ({ body }) => body.RetrieveBillingProfileRequest?.BillingAccountNo,
    ({ account }) =>
      capitalOk({
        BillingProfileDetails: {
          BillingAccounts: { InvoiceProfileDetails: { InvoiceProfile: { MobileNumber: account.phone } } },
        },
      } satisfies BillingProfileResponse),
  ),
  requestUpdateBillingEmail: update,
  requestUpdateBillingProfile: openCase,
};
