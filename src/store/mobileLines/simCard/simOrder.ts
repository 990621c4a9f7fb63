import { recordsOf } from '@/services/answers';
import type { BillingAccount } from '@/services/types/accounts';
import type {
  CodedValue,
  SimAddressInfo,
  SimCustomerInfo,
  SimFeeItem,
  SimReplacementOrder,
  SimSubscriber,
} from '@/services/types/lineServices';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import type { AccountCard } from '@/store/accounts/accountUtils';
import type { SimDeliveryAddress } from '@/store/mobileLines/simCard/simCard';
import { asText } from '@/utils/text';

const withoutPrefix = (number: unknown) => asText(number).replace(/^6/, '');

/** The open line among all lines of the customer: the SIM card of any other must not be switched off. */
export function subscriberOf({ subscriberInfo }: SimCustomerInfo, { serviceObj, acctObj }: ServiceSelection) {
  // The lines of another owner are not in the list, so a single entry is not the open one.
  if (acctObj.isNonOwnerAccount) return undefined;
  const lines = recordsOf(subscriberInfo).map(({ subscriberBasicInfo }) => subscriberBasicInfo);
  const open = recordsOf(lines).find(
    (line) =>
      asText(line?.subscriberId) === serviceObj.SubscriberId ||
      withoutPrefix(line?.serviceNumber) === withoutPrefix(serviceObj.ServiceID),
  );
  return open ?? (lines.length === 1 ? lines[0] : undefined);
}

const apartmentOf = ({ ApartmentNumber }: BillingAccount) => (ApartmentNumber ? `NO. ${ApartmentNumber}` : '');

/** An account's billing address in one line. */
export function billingAddressText(account: BillingAccount): string {
  const { BuildingName, StreetType, StreetName, PostalCode, City, State } = account;
  const groups = [[apartmentOf(account), BuildingName], [StreetType, StreetName], [PostalCode, City], [State]];
  return groups.map((parts) => parts.join(' ')).join(', ');
}

const MALAYSIA = 2001;

const inMalaysia = { addrClass: 'S', addr3: '', addr4: '', addr5: '', addr6: '', addr9: MALAYSIA } as const;

export const toBillingAddressInfo = (account: BillingAccount, states: CodedValue[]): SimAddressInfo => ({
  ...inMalaysia,
  addr1: apartmentOf(account),
  addr2: account.StreetName ?? '',
  addr3: account.BuildingName ?? '',
  addr4: account.StreetType ?? '',
  addr7: account.City ?? '',
  addr8: states.find(({ value }) => value === account.State)?.valueId,
  postalCode: account.PostalCode ?? '',
});

export const toNewAddressInfo = (address: SimDeliveryAddress): SimAddressInfo => ({
  ...inMalaysia,
  addr1: address.addressLine1,
  addr2: address.addressLine2,
  addr7: address.city,
  addr8: address.state,
  postalCode: address.postcode,
});

/** What the customer has entered. */
export interface SimWish {
  reasonCode: CodedValue['valueId'];
  addressInfo: SimAddressInfo;
  alternateContact: string;
}

/** What the operator knows. */
interface OnFile {
  customerInfo: SimCustomerInfo;
  account: AccountCard;
  subscriber: SimSubscriber;
  fee: SimFeeItem;
}

export const toSimOrder = (
  { reasonCode, addressInfo, alternateContact }: SimWish,
  { customerInfo, account, subscriber, fee: { payMode, feeType, chargeCode, amount, includedTax } }: OnFile,
): SimReplacementOrder => ({
  orderInfo: {
    deliveryInfo: {
      deliveryMethod: 'L',
      shippingInfo: {
        shippingCarrierId: 'ZIDI',
        shippingModeId: 1,
        remark: 'SIM card replacement',
        addressInfo,
        contactPersonInfo: {
          firstName: customerInfo.individualInfo?.firstName,
          mobilePhone: alternateContact || account.phone,
          email: account.email,
          opCode: 'A',
        },
      },
    },
    feeItemInfo: { feeItem: { payMode, feeType, chargeCode, amount, includedTax } },
  },
  subscriberId: subscriber.subscriberId,
  serviceNumber: subscriber.serviceNumber,
  changeSubsIdentitys: { identityType: 2, resourceType: 4, activationType: 'I', reasonCode, remark: '' },
});
