import { postpaidCOPApi } from '@/services/api/postpaidCOPApi';
import { verdoApi } from '@/services/api/verdoApi';
import type { CartEntry, Doorstep, RecordQuery } from '@/services/types/mobileCheckout';
import { needed } from '@/store/mobileLines/checkout/needed';
import {
  deviceDoorstep,
  deviceEntry,
  linesDoorstep,
  linesEntry,
  planDoorstep,
  planEntry,
} from '@/store/mobileLines/checkout/orderRecords';
import type { FlowType } from '@/store/mobileLines/verdo';
import {
  requestOwnerCreatedetailsVerdo,
  requestOwnerCreatedetailsVerdoAddSupp,
  requestOwnerCreatedetailsVerdoCop,
} from '@/store/payments/paymentOwner.requests';
import type { RootState } from '@/store/store';

interface OrderFlow {
  save: typeof verdoApi.updateQuasorTransactionRecordV2;
  read: typeof verdoApi.retrieve5gTransactionRecord;
  cartEntry: (state: RootState) => CartEntry;
  doorstep: (state: RootState) => Doorstep;
  /** How the calculation of a price knows the flow. */
  code: string;
  startPayment: typeof requestOwnerCreatedetailsVerdo;
}

const planRecord = {
  save: postpaidCOPApi.updateTransactionRecordCOP,
  read: postpaidCOPApi.retrieveTransactionRecordCOP,
};

const orderFlows: Record<FlowType, OrderFlow> = {
  SOFT_BUNDLE: {
    save: verdoApi.updateQuasorTransactionRecordV2,
    read: verdoApi.retrieve5gTransactionRecord,
    cartEntry: deviceEntry,
    doorstep: deviceDoorstep,
    code: 'ADD_SOFTBUNDLE',
    startPayment: requestOwnerCreatedetailsVerdo,
  },
  CHANGE_OF_PLAN: {
    ...planRecord,
    cartEntry: planEntry,
    doorstep: planDoorstep,
    code: 'COP',
    startPayment: requestOwnerCreatedetailsVerdoCop,
  },
  ADD_SUPP_LINE: {
    ...planRecord,
    cartEntry: linesEntry,
    doorstep: linesDoorstep,
    code: 'ADD_SUPPLEMENTARY',
    startPayment: requestOwnerCreatedetailsVerdoAddSupp,
  },
};

/** The flow of the running order. Without one, the device's is assumed. */
export const flowOf = ({ verdo }: RootState) => orderFlows[verdo.verdo.flowType || 'SOFT_BUNDLE'];

export const orderNumberOf = ({ verdo }: RootState) => verdo.verdo.transactionId;

/** Names the running order's record, and its customer. */
export const recordQueryOf = (state: RootState): RecordQuery => ({
  TransactionID: needed(orderNumberOf(state), 'transaction'),
  IdValue: state.persist.profile.idValue,
});

/** Whether there is a change of plan, or added lines, to review or to confirm. */
export const hasOrderToShow = ({ verdo: { verdo, managePlan } }: RootState) =>
  (verdo.flowType === 'CHANGE_OF_PLAN' || verdo.flowType === 'ADD_SUPP_LINE') && managePlan.cart.length > 0;
