import { endpoints } from '@/config/backEnd/endpoints';
import { setCurrentPlanAndServiceID } from '@/store/mobileLines/plan/postpaidCOP';
import { type PlanChangeLead, requestCOPFREL } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { freshStore } from '@/testing/openScreen';
import { shownDialog } from '@/testing/shown';

const lead = { MSISDN: '0123456789', AddonDevice: undefined } as PlanChangeLead;

test('a change of plan without a device sends that key alone, and gets its reference', async () => {
  const { gateway, store } = freshStore({ signedInAs: 'aina' });
  expect(await store.dispatch(requestCOPFREL(lead))).toEqual({ frelId: 'COPTAAS1001' });
  expect(gateway.requestsTo(endpoints.requestRelocation)[0]?.body.data.slice(4, 7)).toStrictEqual([
    { key: 'MSISDN', value: '0123456789' },
    { key: 'RodIMobilePostPlan', value: '' },
    { key: 'AddonDevice' },
  ]);
});

test.each([
  ['over the limit', { status: 202 }, 'CHANGE_PLAN_EXCEED', null],
  ['a failure', { status: 500 }, 'GENERIC_ERROR_DIALOG', null],
  ['no reference', { body: { response: {} } }, 'GENERIC_ERROR_DIALOG', '0123456789'],
])('after %s there is no confirmation', async (_, planned, dialog, lineLeft) => {
  const { gateway, store } = freshStore({ signedInAs: 'aina' });
  store.dispatch(setCurrentPlanAndServiceID('PO6099', 'zelvo Mobile 99', '0123456789'));
  gateway.plan(endpoints.requestRelocation, planned);
  expect(await store.dispatch(requestCOPFREL(lead))).toBeNull();
  expect([shownDialog(), store.getState().accounts.postpaidCOP.currentServiceId]).toEqual([dialog, lineLeft]);
});
