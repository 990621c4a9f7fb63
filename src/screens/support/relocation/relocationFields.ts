import { getInternetServiceId, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import type { MovingHome } from '@/store/support/movingHome';
import type { ServiceAddress } from '@/utils/addresses';
import { fill } from '@/utils/text';

// The staff get both addresses in these forms: a part that is missing leaves its separators.

export const currentAddressText = (service: ServiceAddress) =>
  fill('{UnitLot}, {FloorNo}, {BuildingName}, {StreetType} {StreetName}, {Section}, {Postcode} {City} {State}', {
    ...service,
  });

export const newAddressText = (address: MovingHome['newAddress']) =>
  fill('{houseNo}, {floor}, {buildingName}, {section} {streetType}, {street}, {postcode} {city} {state}', address);

export const idText = ({ idType, idValue }: ServiceSelection['acctObj']) =>
  fill('{idType}: {idValue}', { idType, idValue });

interface Contact {
  /** That of the profile, not that of the bills. */
  email?: string | null;
  secondNumber: string;
}

/** The web form of a relocation, in its order. */
export const relocationFields = (
  { acctObj: account, serviceObj: service }: ServiceSelection,
  move: MovingHome,
  { email, secondNumber }: Contact,
) => ({
  CustomerIDType: account.idType,
  id_number: account.idValue,
  CustomerName: account.billingName,
  SelfioEmail: email,
  BillingAccountNo: account.billingAccountNumber,
  ServiceLoginID: getInternetServiceId(service).SerialNumber,
  CurrentPlan: service.ProdPromName,
  CurrentServiceAddress: currentAddressText(service),
  MobileNumber: account.phone,
  AlternateMobileNumber: secondNumber,
  NewServiceAddressType: newAddressText(move.newAddress),
  PreferredAppointment: `${move.preferredDate} (${move.preferredTime})`,
  AlternativeAppointment: `${move.alternativeDate} (${move.alternativeTime})`,
});
