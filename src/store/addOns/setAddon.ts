import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type {
  AddonCustomerService,
  AddonDeliveryAddress,
  AddonDevice,
  AddonOrder,
  AppointmentChoice,
} from '@/services/types/addOns';
import type { SlotChoice } from '@/store/activity/appointmentSlotUtils';
import type { EligibleOffer } from '@/store/offers/offer';
import type { RootState } from '@/store/store';
import { patch } from '@/utils/patch';

/** A special offer, or the card of a service's page, which tells less of itself. */
export type SelectedAddon = Pick<EligibleOffer, 'campaignCategory' | 'campaignDetailTitle'> & Partial<EligibleOffer>;

/** The card of a service's page knows less of it than the back end's list. */
export type SelectedService = Partial<AddonCustomerService> & { addressType?: string };

/** What an order is made of. */
interface Selection {
  selectedAddon?: SelectedAddon;
  // Both are empty until one is chosen.
  selectedService: SelectedService;
  selectedDevice: Partial<AddonDevice>;
  /** Its quantity is 0 until the detail of a device has prepared it. */
  order: AddonOrder;
  /** The reward points that pay for a part of it. */
  toRedeem?: number;
}

interface SetAddonState extends Selection {
  /** What the customer has pressed SUBMIT for: a message may open another offer before the order is accepted. */
  submitted?: Selection;
  /** Of the last order that was accepted. */
  orderNo: string;
  /** An order was accepted, and no points were spent for it yet: that happens once for each. */
  isRebateOpen: boolean;
  orderError: 'submit nok' | Failure | null;
  /** The address of the service, then one that was typed. */
  adressList: [own?: AddonDeliveryAddress, typed?: AddonDeliveryAddress];
  /** The reward points that may pay for a part of the order. */
  redeemable?: number;
  /** "MM/DD/YYYY" */
  dateSelectedFromCalender: string | null;
  // These three outlive their order: read them through `slotsOfDay`, `tappedSlot` and `confirmedSlot`.
  slotListByDate: SlotChoice[] | null;
  selectedAppointmentDateSlotTemp: SlotChoice | null;
  selectedAppointmentDateSlot: AppointmentChoice | null;
}

const initialState: SetAddonState = {
  selectedService: {},
  selectedDevice: {},
  order: {
    accountNo: '',
    addressId: '',
    contractTerm: '',
    deviceName: '',
    devicePrice: '',
    monthlyCommitment: '',
    leasingType: '',
    partnerId: '',
    purchasePrice: '',
    totalQuantity: 0,
    transactionId: '',
  },
  orderNo: '',
  isRebateOpen: false,
  orderError: null,
  adressList: [],
  dateSelectedFromCalender: null,
  slotListByDate: null,
  selectedAppointmentDateSlotTemp: null,
  selectedAppointmentDateSlot: null,
};

export const setSelectedAddon = createAction<SelectedAddon>('addon/SET_SELECTED_ADDON');
export const setSelectedService = createAction<SelectedService>('addon/SET_SELECTED_SERVICE');
export const setSelectedDeviceAddon = createAction<AddonDevice>('addon/SET_SELECTED_DEVICE');
export const setAddonOrder = createAction<AddonOrder>('addon/SET_ORDER');
export const setAddonDeliveryAddressList = createAction<AddonDeliveryAddress>('addon/SET_DELIVERY_ADDRESS_LIST');
export const addAddonDeliveryAddressList = createAction<AddonDeliveryAddress>('addon/ADD_DELIVERY_ADDRESS_LIST');
export const setRedeemable = createAction<number | undefined>('addon/SET_REDEEMABLE');
export const setToRedeem = createAction<number | undefined>('addon/SET_TO_REDEEM');
export const orderPressed = createAction('addon/PRESS_ORDER');
export const submitOrderStarted = createAction('addon/SUBMIT_ORDER');
export const submitOrderSuccess = createAction<string>('addon/SUBMIT_ORDER_SUCCESS');
export const submitOrderFailed = createAction<'submit nok' | Failure>('addon/SUBMIT_ORDER_FAILED');
export const rebateClaimed = createAction('addon/CLAIM_REBATE');
export const createAppointmentStarted = createAction('addon/CREATE_APPOINTMENT');
export const dateFromCalenderSet = createAction<string>('addon/SET_DATE_FROM_CALENDER');
export const slotsByDateSet = createAction<SlotChoice[]>('addon/SET_SLOT_BY_DATE');
export const setSelectedAppointmentDateSlot = createAction<AppointmentChoice>('addon/SELECTED_APPOINTMENT_DATE_SLOT');
export const setSelectedAppointmentDateSlotTemp = createAction<SlotChoice>('addon/SELECTED_APPOINTMENT_DATE_SLOT_TEMP');
export const resetAppointmentDateSlot = createAction('addon/RESET_APPOINTMENT_DATE_SLOT');

/** The order for a home that the customer puts together on the way through the add-on screens. */
export const setAddon = createReducer(initialState, (on) =>
  on
    .addCase(setSelectedAddon, (state, { payload }) => {
      // The device of another offer would be ordered under this one's category and consents.
      if (payload.campaignCategory !== state.selectedAddon?.campaignCategory) state.selectedDevice = {};
      state.selectedAddon = payload;
    })
    .addCase(setSelectedService, (state, { payload }) => patch(state, { selectedService: payload }))
    .addCase(setSelectedDeviceAddon, (state, { payload }) => patch(state, { selectedDevice: payload }))
    .addCase(setAddonOrder, (state, { payload }) => patch(state, { order: payload }))
    .addCase(setAddonDeliveryAddressList, (state, { payload }) => patch(state, { adressList: [payload] }))
    .addCase(addAddonDeliveryAddressList, (state, { payload }) =>
      patch(state, { adressList: [state.adressList[0], payload] }),
    )
    .addCase(setRedeemable, (state, { payload }) => patch(state, { redeemable: payload }))
    .addCase(setToRedeem, (state, { payload }) => patch(state, { toRedeem: payload }))
    .addCase(orderPressed, (state) => {
      const { selectedAddon, selectedService, selectedDevice, order, toRedeem } = state;
      state.submitted = { selectedAddon, selectedService, selectedDevice, order, toRedeem };
    })
    // The page that confirms it, and its rebate, read what is selected.
    .addCase(submitOrderSuccess, (state, { payload }) =>
      patch(state, { ...state.submitted, submitted: undefined, orderNo: payload, isRebateOpen: true }),
    )
    .addCase(submitOrderFailed, (state, { payload }) => patch(state, { orderError: payload }))
    .addCase(rebateClaimed, (state) => patch(state, { isRebateOpen: false }))
    .addCase(dateFromCalenderSet, (state, { payload }) => patch(state, { dateSelectedFromCalender: payload }))
    .addCase(slotsByDateSet, (state, { payload }) =>
      patch(state, { slotListByDate: payload, selectedAppointmentDateSlotTemp: null }),
    )
    .addCase(setSelectedAppointmentDateSlot, (state, { payload }) =>
      patch(state, { selectedAppointmentDateSlot: payload }),
    )
    .addCase(setSelectedAppointmentDateSlotTemp, (state, { payload }) =>
      patch(state, { selectedAppointmentDateSlotTemp: payload }),
    )
    .addCase(resetAppointmentDateSlot, (state) => patch(state, { selectedAppointmentDateSlot: null })),
);

/** The slots of the answer that is held now. */
export const offeredSlots = ({ addon }: RootState) =>
  addon.checkAddon.appointmentSlot?.GetAppointmentSlots?.AppointmentSlot;

/** A slot that was stored for an earlier order may be of a past day, or of another address. */
function isOffered(state: RootState, slot: SlotChoice | null): boolean {
  const offered = offeredSlots(state);
  return (
    slot !== null &&
    Array.isArray(offered) &&
    offered.some((entry) => entry?.AppointmentId === slot.appointmentId && entry?.SlotStart === slot.slotStartDate)
  );
}

/** Those of the day that was tapped last, unless they are on offer no longer. */
export function slotsOfDay(state: RootState) {
  const slots = state.addon.setAddon.slotListByDate;
  return slots?.every((slot) => isOffered(state, slot)) ? slots : null;
}

export function tappedSlot(state: RootState) {
  const slot = state.addon.setAddon.selectedAppointmentDateSlotTemp;
  return isOffered(state, slot) ? slot : null;
}

export function confirmedSlot(state: RootState) {
  const slot = state.addon.setAddon.selectedAppointmentDateSlot;
  return isOffered(state, slot) ? slot : null;
}

/** The device that was chosen; nothing before one was. */
export const chosenDevice = ({ addon: { setAddon } }: RootState) =>
  Object.keys(setAddon.selectedDevice).length > 0 ? (setAddon.selectedDevice as AddonDevice) : undefined;
