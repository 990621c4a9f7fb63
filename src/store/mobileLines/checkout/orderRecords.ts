import type { MobilePlanRecord } from '@/services/types/mobileLines';
import { type PlanChangeLine, planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { needed } from '@/store/mobileLines/checkout/needed';
import type { RootState } from '@/store/store';
import { sumOf } from '@/utils/price';
import { isVerified, linesOf } from '@/utils/products/mobileCart';
import { toDeliveryAddress } from '@/utils/products/mobileOrder';

// What each kind of order writes into its record: the entry of the step "CS", and the doorstep of the step "DEL".

/** How the back end books what an existing customer pays for an order. */
export const PAYMENT_ITEM_TYPE = 12;

const entry = { RegistrationType: 1, LineType: null, ReservationStatus: 'TEMPORARY' };
const payment = { PaymentItemType: PAYMENT_ITEM_TYPE, DiscountAmount: 0 };

/** The line that the order is for. */
export const serviceOf = ({ accounts }: RootState) => needed(accounts.accountDetails.currentService.serviceObj, 'line');

function devicePayment({ accounts: { deviceAddOn } }: RootState) {
  const { upfront, price, taxAmount, taxCode } = needed(deviceAddOn.currentDevice.DeviceInfo, 'device');
  return {
    ...payment,
    OriginalAmount: upfront,
    TaxAmount: taxAmount,
    TaxCode: taxCode,
    TotalAmount: sumOf([price, deviceAddOn.bypassUpfrontPayment ? 0 : upfront]),
  };
}

export function deviceEntry(state: RootState) {
  const { PlanPrice, OfferingId, DeviceInfo } = state.accounts.deviceAddOn.currentDevice;
  const { price, skucode, contractDuration } = needed(DeviceInfo, 'device');
  return {
    ...entry,
    MSISDN: serviceOf(state).ServiceID,
    MonthlyFee: PlanPrice,
    DevicePrice: price,
    OfferingId,
    Category: 'DEVICEADDON',
    skuCode: skucode,
    contractDuration,
    Payment: [{ ...devicePayment(state), ProductCode: OfferingId }],
  };
}

export function deviceDoorstep(state: RootState) {
  const { tempDeliveryAddress, tempProfile } = state.accounts.registerProfile;
  return {
    DeliveryAddress: toDeliveryAddress(tempDeliveryAddress, tempProfile.contactNo),
    Payment: [devicePayment(state)],
  };
}

const lineTotal = ({ deviceAddOn: device, penaltyCharges }: PlanChangeLine, isWaived: boolean) =>
  sumOf([...(device ? [device.devicePrice, isWaived ? 0 : device.deviceUpfrontPayment] : []), penaltyCharges]);

export function planEntry(state: RootState) {
  const line = needed(planChangeLine(state), 'cart');
  const plan = needed(state.accounts.postpaidCOP.selectedCOPPlan, 'plan');
  const isWaived = state.accounts.deviceAddOn.bypassUpfrontPayment;
  const device = line.deviceAddOn;
  return {
    ...entry,
    MSISDN: line.serviceID,
    MonthlyFee: plan.MonthlyFee,
    OfferingId: plan.OfferingId,
    Category: plan.Category,
    Payment: [
      {
        ...payment,
        isWaived,
        ProductCode: plan.OfferingId,
        OriginalAmount: plan.UpfrontFee,
        TaxAmount: plan.PlanTax,
        TaxCode: plan.PlanTaxCode,
        TotalAmount: lineTotal(line, isWaived),
        PenaltyFee: line.penaltyCharges,
      },
    ],
    DeviceInfo: device && {
      OfferingId: device.deviceOfferingId,
      Name: device.model,
      Brand: device.brand,
      Capacity: device.deviceStorageSize,
      Color: device.deviceColor,
      Upfront: isWaived ? 0 : device.deviceUpfrontPayment,
      Price: device.devicePrice,
      skuCode: device.skucode,
      contractDuration: device.deviceContractDuration,
    },
  };
}

export const linesDoorstep = ({ accounts: { registerProfile } }: RootState) => ({
  DeliveryAddress: toDeliveryAddress(registerProfile.deliveryAddress, registerProfile.alternateContact),
});

export function planDoorstep(state: RootState) {
  const line = needed(planChangeLine(state), 'cart');
  const total = lineTotal(line, state.accounts.deviceAddOn.bypassUpfrontPayment);
  const { taxAmount, taxCode } = line.deviceAddOn ?? {};
  return {
    ...linesDoorstep(state),
    Payment: [{ ...payment, OriginalAmount: total, TaxAmount: taxAmount, TaxCode: taxCode, TotalAmount: total }],
  };
}

const entryOnPlan = (MSISDN: string | null, plan: MobilePlanRecord) => ({
  ...entry,
  MSISDN,
  AcctProdType: plan.AccProdType,
  AcctFlag: plan.AcctFlag,
  ProductCode: plan.ProductCode,
  ProductName: plan.PlanName,
  MonthlyFee: plan.MonthlyFee,
  OfferingId: plan.OfferingId,
});

/** The principal line, with the lines that are to join it. */
export function linesEntry(state: RootState) {
  const { cart, primaryPlanForSupp, selectedPlantoBuy } = state.verdo.managePlan;
  const isPortIn = state.verdo.verdo.suppType === 'MNP';
  return {
    ...entryOnPlan(serviceOf(state).ServiceID, needed(primaryPlanForSupp, 'principal plan')),
    Category: 'ADD_SUPP',
    SupplementaryLines: linesOf(cart)
      .filter(isVerified)
      .map(({ number, telcoName }) => ({
        ...entryOnPlan(number, needed(selectedPlantoBuy, 'plan')),
        ...(isPortIn && { LineType: 's', DonrID: telcoName }),
      })),
  };
}
