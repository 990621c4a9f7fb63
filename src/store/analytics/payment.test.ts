import { GAPAYMENTLOGS } from '@/config/analytics/galogs';
import { told } from '@/platform/vendors/outsideServices';
import { analyticsLogPaymentEvent } from '@/store/analytics/firebase.requests';
import { freshStore } from '@/testing/openScreen';

const log = (event: ReturnType<typeof GAPAYMENTLOGS>) => {
  freshStore().store.dispatch(analyticsLogPaymentEvent(event));
  return told.at(-1)?.values[1];
};

test('a payment tells what it was for, each part under a name of its own', () => {
  const feedbackInfo = {
    Trigger: 'We have received your RM 10.00.',
    paid_amount: '10.00',
    planName: null,
    products: [
      { ProductName: 'Internet', SerialNumber: 'a@zelvo' },
      { ProductName: 'Voice', SerialNumber: '03' },
    ],
    subscribedAddOns: [{ Name: null }, { Name: 'Mesh' }],
  };
  expect(log(GAPAYMENTLOGS({ id: 'PN36', feedbackInfo }))).toEqual({
    ...{ action: 'PAYMENT_STATUS', event_category: 'PAY_NOW_MODULE', event_label: 'PAY_SUCCESS' },
    ...{ event_description: 'Thank You', doDiradUserId: 'GUEST', isHMS: null },
    ...{ planName: null, Trigger: feedbackInfo.Trigger, 'subscribed addon name1': 'Mesh' },
    ...{ ProductName_0: 'Internet', SerialNumber_0: 'a@zelvo', ProductName_1: 'Voice', SerialNumber_1: '03' },
  });
});

test.each([
  [undefined, 'unsuccess'],
  [{ Trigger: '' }, 'unsuccess'],
  [{ Trigger: 'Yikes' }, 'Yikes'],
])('a payment that failed with %j says "%s"', (feedbackInfo, event_description) => {
  const logged = log(GAPAYMENTLOGS({ id: 'PN37', feedbackInfo }));
  expect(logged).toMatchObject({ event_label: 'PAY_UNSUCCESS', event_description });
  expect(logged).not.toHaveProperty('Trigger');
});
