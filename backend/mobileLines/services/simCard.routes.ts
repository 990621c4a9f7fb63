/*
 * Serves the replacement of a SIM card, from the lists of reasons and states through the fee to
 * the order itself. The steps share the constants below, and the order checks what it is sent
 * against them again, so it doesn't depend on the earlier steps having been called. An accepted
 * order is kept in the operator's simOrders under the line's number, where the check for an open
 * order finds it.
 */
import { stateCodes } from '@/config/states';
import type {
  CodedValue,
  SimCustomerInfo,
  SimFeeItem,
  SimOrderResult,
  SimReplacementFee,
  SimReplacementOrder,
} from '@/services/types/lineServices';
import { capitalOk, ok, refuse } from '../../core/answers';
import type { Routes } from '../../types';
import { isServed } from '../checkout/delivery';
import { listOrder } from '../tracking';

const reasons: CodedValue[] = [
  { value: 'Lost', valueId: 'SR01' },
  { value: 'Stolen', valueId: 'SR02' },
  { value: 'Damaged or faulty', valueId: 'SR03' },
  { value: 'Another size is needed', valueId: 'SR04' },
];

/**
 * The codes are made into text here because isListed compares strictly: the number 1008 would not
 * match "1008".
 */
const states: CodedValue[] = Object.entries(stateCodes).map(([value, code]) => ({ value, valueId: String(code) }));

/**
 * The amount is text in cents: "1000" is RM 10.
 */
const fee: SimFeeItem = {
  payMode: 'B',
  feeType: 'OneOff',
  chargeCode: 'CC_SWAP_SIM',
  amount: '1000',
  includedTax: 'Y',
};

const isListed = (list: CodedValue[], code: unknown) => list.some(({ valueId }) => valueId === code);

const notYours = refuse(403, 'This is not a line of yours', 'NOT_YOURS');

/** A new SIM card for a line. Whoever gets it has the number: only the owner of an active line can order one. */
export const simCardRoutes: Routes = {
  getLovReason({ query: { category, subCategory } }) {
    // Any other subCategory leaves false here, which ends in the 404 below, as does a category
    // other than SIMSWAP.
    const list = subCategory === 'state' ? states : subCategory === 'reasonType' && reasons;
    return category === 'SIMSWAP' && list ? ok(list) : refuse(404, `No such list: ${subCategory}`);
  },

  simCardReplacementCheckOrder({ person, operator: { mobile }, query }) {
    const line = mobile.findLine(person, query.serviceNumber);
    // A line that isn't the caller's gets the same false as one without an order, so the answer
    // doesn't tell them apart.
    return ok({ status: line !== undefined && mobile.simOrders.has(line.service.ServiceID) });
  },

  getSimCustomerInfo: ({ person, operator }) => {
    // The name is taken from the first line's account. A person without lines gets no name and an
    // empty list.
    const lines = operator.mobile.linesOf(person);
    return capitalOk({
      individualInfo: { firstName: lines[0]?.account.customer.name },
      subscriberInfo: lines.map(({ service: { SubscriberId = '', ProdCode = '', ServiceID } }) => ({
        subscriberBasicInfo: {
          subscriberId: SubscriberId,
          primaryOfferingId: ProdCode,
          serviceNumber: `6${ServiceID}`,
        },
      })),
    } satisfies SimCustomerInfo);
  },

  getSimReplacementFeeData({ person, operator, query }) {
    if (!operator.mobile.findLine(person, query.subscriberId)) return notYours;
    if (!isListed(reasons, query.reasonCode)) return refuse(400, 'No such reason');
    return capitalOk({ businessFee: { pricingItems: [fee] } } satisfies SimReplacementFee);
  },

  submitSimCardReplacementOrder(context) {
    const { person, operator, body } = context;
    const { mobile, newReference } = operator;
    const { subscriberId, serviceNumber, orderInfo, changeSubsIdentitys }: Partial<SimReplacementOrder> = body;
    const line = mobile.findLine(person, subscriberId);
    // The two names of the line have to agree: a subscriber whose line is 0126655447 must come
    // with 60126655447.
    if (!line || serviceNumber !== `6${line.service.ServiceID}`) return notYours;
    const { account, service } = line;
    const address = orderInfo?.deliveryInfo?.shippingInfo?.addressInfo;
    if (service.Status !== 'Active') return refuse(400, 'The line is not active');
    // One order at a time for a line. Nothing in these routes removes the entry, so it goes on
    // blocking further orders.
    if (mobile.simOrders.has(service.ServiceID)) {
      return refuse(400, 'Order verified failed. The Swap Sim order has not been completed.');
    }
    if (!isListed(reasons, changeSubsIdentitys?.reasonCode)) return refuse(400, 'No such reason');
    // The amount may come as a number or as text. A missing one turns into "undefined" and is
    // refused.
    if (String(orderInfo?.feeItemInfo?.feeItem?.amount) !== fee.amount) return refuse(400, 'This is not the fee');
    if (!address?.addr2 || !address.addr7 || !isListed(states, address.addr8) || !isServed(address.postalCode)) {
      return refuse(400, 'Nothing can be delivered to this address');
    }

    // From here on things change, so the checks have to stay above: a refused order uses up no
    // reference and adds no charge.
    const orderId = newReference('SIM');
    mobile.simOrders.set(service.ServiceID, { orderId, address });
    // The fee isn't paid now but joins what the account is billed for later.
    account.unbilledCents += Number(fee.amount);
    listOrder(
      {
        reference: orderId,
        title: 'SIM card replacement',
        lines: [{ MSISDN: service.ServiceID, PlanName: 'Change SIM Card' }],
        cents: Number(fee.amount),
        address: {
          deliveryAddress1: address.addr1,
          deliveryAddress2: address.addr2,
          deliveryCity: address.addr7,
          deliveryPostcode: address.postalCode,
          deliveryState: states.find(({ valueId }) => valueId === address.addr8)?.value,
        },
      },
      context,
    );
    return capitalOk({ responseOrder: { orderId }, responseHeader: { status: 'Success' } } satisfies SimOrderResult);
  },
};
