import { listOf } from '@/services/answers';
import { billingApi } from '@/services/api/billingApi';
import { serviceApi } from '@/services/api/serviceApi';
import type { BillingRequest, MobileServicesRequest, ServiceAccount, ServicesRequest } from '@/services/types/accounts';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { asText } from '@/utils/text';

// The mobile system has operations of its own for bills and services, and names accounts in its own way.

interface Person {
  idType?: string | null;
  idValue?: string | null;
}

/** Names an account where its bills are asked for. */
export const billingsRequest = (card: AccountCard): BillingRequest => ({
  BillingAccountNo: card.EncryptedAccountNumber || card.billingAccountNumber,
  SystemName: card.SystemName,
});

const mobileServicesRequest = (card: AccountCard, { idType, idValue }: Person = card): MobileServicesRequest => ({
  billingAccountNo: card.EncryptedAccountNo || card.id,
  billingAccountId: card.billingAccountId,
  systemName: card.SystemName,
  customerAccountNo: card.id,
  idType: idType === 'New NRIC' ? 'IdCard' : (idType ?? ''),
  idValue: idValue ?? '',
});

/** Names an account where its services are asked for. */
export const servicesRequest = (card: AccountCard, person?: Person): ServicesRequest =>
  card.SystemName === 'QUASOR' ? mobileServicesRequest(card, person) : billingsRequest(card);

export const askForBillings = (request: BillingRequest, isNonOwner: boolean) =>
  request.SystemName === 'QUASOR'
    ? billingApi.getBillingsV5(request, isNonOwner)
    : billingApi.getBillings(request, isNonOwner);

export const askForServices = (request: ServicesRequest, isNonOwner: boolean) =>
  'systemName' in request ? serviceApi.getServicesV6(request, isNonOwner) : serviceApi.getServices(request, isNonOwner);

/** The services of an answer, each with the request that names its account. */
export const servicesFrom = (services: ServiceAccount[] | null | undefined, ca: ServicesRequest): ServiceAccount[] =>
  listOf(services).map((service) => ({
    ...service,
    Products: listOf(service.Products).map(({ ProductName, SerialNumber }) => ({
      ProductName: asText(ProductName),
      SerialNumber: asText(SerialNumber),
    })),
    SubscribedAddOns: listOf(service.SubscribedAddOns),
    GroupMembers: listOf(service.GroupMembers),
    ca,
  }));
