/*
 * Checks over the gateway's endpoints that activities are shown to their owner only, and that
 * appointments keep their rules on slots, statuses and the number of changes. Each test opens an
 * operator and asks as one of the demo persons. The appointment tests share a helper that fetches
 * the slots of an order and sends updates, giving back the first error or undefined for a yes.
 */
import type { EndpointKey } from '@/config/backEnd/endpoints';
import type { AppointmentSlot } from '@/services/types/activity';
import { openOperator } from '../testing/customer';

/**
 * The numbers follow `homeOrder`: the digits of HO3001 are padded to nine and put after 1-9, which
 * gives 1-9000003001, and the id is 1- before the reference.
 */
const TO_CONFIRM = { OrderNumber: '1-9000003001', OrderId: '1-HO3001' };
const TOMORROW = { OrderNumber: '1-9000003004', OrderId: '1-HO3004' };

function openAppointments() {
  const ask = openOperator().as('aina');
  const slotsOf = async (order: object): Promise<AppointmentSlot[]> =>
    (await ask('retrieveAppointmentSlots', { body: order })).body.Response.AppointmentSlot;
  /** Gives the reason of a refusal. */
  const update = async (order: object, Action: string, slot?: AppointmentSlot) => {
    // Without a slot all three fields are undefined.
    const info = { NewAppointmentId: slot?.AppointmentId, NewSlotStart: slot?.SlotStart, NewSlotEnd: slot?.SlotEnd };
    const { body } = await ask('submitAppointmentDate', { body: { ...order, Action, UpdateAppointmentInfo: info } });
    return body.Status.Errors?.[0];
  };
  return { ask, slotsOf, update };
}

test.each<[EndpointKey, Parameters<ReturnType<typeof openAppointments>['ask']>[1]]>([
  ['getActivityRequestDetail', { query: { category: 'HOME', referenceNumber: 'HO3001' } }],
  ['getActivityRequestDetail', { query: { category: 'ORBELFORCE', referenceNumber: 'TR6001' } }],
  ['getActivityRequestDetail', { query: { category: 'MOBILESR', referenceNumber: 'SR7001' } }],
  ['getHomeOrderDetail', { query: { referenceNumber: '1-HO3001' } }],
  ['getOrbelForceAcceptanceForm', { query: { referenceNumber: 'HO3009' } }],
  ['retrieveAppointmentSlots', { body: TO_CONFIRM }],
  ['orderCancellAppointment', { body: { ...TO_CONFIRM, Action: 'Cancel' } }],
  ['orderPostponeAppointment', { query: { referenceNumber: '1-9000003006' } }],
  ['getQuasorMobileTransStatus', { body: { idNo: '1', trxId: 'MO4001' } }],
  ['updateQuasorTransactionRecord', { body: { TransactionID: 'MO4001', OperationType: 'CANCEL', Status: '15' } }],
  ['getDeviceAddonOrderStatus', { query: { orderId: 'GV5001', siebelOrderId: '1SD5001' } }],
])('%s answers only the customer whose activity it is', async (key, sent) => {
  const { as } = openOperator();
  // The stranger asks first, before the owner's cancellation or postponement can change the order.
  // A declined appointment also has the status of a yes, so 200 proves only that the order was
  // found.
  expect([(await as('maju')(key, sent)).status, (await as('aina')(key, sent)).status]).toEqual([403, 200]);
});

test('who has an account through a link is told of none of its reports', async () => {
  const query = {
    category: 'ORBELFORCE',
    systemName: 'KELVA',
    accountNumber: '201000377',
    billingAccountNo: '1000100001',
  };
  const { as } = openOperator();
  const count = async (person: string) =>
    (await as(person)('getQuasorActivityTracking', { query })).body.response.records.length;
  expect([await count('aina'), await count('marco')]).toEqual([3, 0]);
});

test('a slot is good for its own order and times only, and an action in the statuses that offer it', async () => {
  const { ask, slotsOf, update } = openAppointments();
  const [first, second] = await slotsOf(TO_CONFIRM);
  const others = await slotsOf(TOMORROW);
  // Three ways to miss: a slot of another order, the times of one slot under the id of another,
  // and the acknowledgement of a slot that was not proposed.
  const refusals = [
    await update(TO_CONFIRM, 'Change', others[5]),
    await update(TO_CONFIRM, 'Change', second && { ...second, AppointmentId: first?.AppointmentId ?? '' }),
    await update(TO_CONFIRM, 'Ack', first),
  ];
  expect(refusals).toEqual(Array(3).fill('This slot is not available.'));
  // This order was given slots above, so its status allows a change; what refuses it is the visit
  // being too near.
  expect(await update(TOMORROW, 'Change', others[5])).toBe('The order does not allow this.');
  expect((await ask('orderPostponeAppointment', { query: { referenceNumber: TOMORROW.OrderNumber } })).body).toBe(
    false,
  );
});

test('the fourth change or cancellation is refused', async () => {
  const { slotsOf, update } = openAppointments();
  // The last slot is far enough off for the cancellations not to be refused as too near.
  const late = (await slotsOf(TO_CONFIRM)).at(-1);
  const answers = [];
  // The actions alternate because a repeated change to the slot already booked is answered with
  // yes and not counted. The count goes 1, 2, 3, and the fourth action finds the limit reached.
  for (const action of ['Change', 'Cancel', 'Change', 'Cancel']) answers.push(await update(TO_CONFIRM, action, late));
  expect(answers).toEqual([undefined, undefined, undefined, 'Change appointment limit reached.']);
});
