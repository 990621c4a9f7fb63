/*
 * Sends web forms through the real store to a test gateway, and checks both the body that goes out
 * and the result that comes back. The gateway numbers and limits the forms, so the order of the
 * sends matters.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { sendWebForm } from '@/store/core/webForm.requests';
import { freshStore } from '@/testing/openScreen';

const fields = { CustomerName: 'Aina', AlternateMobileNumber: undefined };

test('a web form goes out once for a double press, and the fourth of its kind in a day meets the limit', async () => {
  const { gateway, store } = freshStore({ signedInAs: 'aina' });
  const relocate = () => store.dispatch(sendWebForm('relocation', fields));
  // Both calls start before an answer is in. The second is not sent, and its result has no failure
  // because there is nothing to tell.
  expect(await Promise.all([relocate(), relocate()])).toEqual([
    { result: 'taken', frelId: 'RLC1001' },
    { result: 'failed' },
  ]);
  expect(gateway.requestsTo(endpoints.requestRelocation).map(({ body }) => body)).toEqual([
    {
      frelPrefix: 'RLC',
      webformId: 'Relocation - FREL',
      data: [
        { key: 'CustomerName', value: 'Aina' },
        { key: 'AlternateMobileNumber', value: '' },
      ],
    },
  ]);

  // The double press counted once, so these two make three and the next is the fourth.
  await relocate();
  await relocate();
  expect(await relocate()).toEqual({ result: 'overLimit' });
  // The limit holds for each kind separately. Number 1004 follows 1001 to 1003, so the refused
  // form used up none.
  expect(await store.dispatch(sendWebForm('cloudGaming', fields))).toEqual({ result: 'taken', frelId: 'CGNUT1004' });
});

const failed = { result: 'failed', failure: expect.anything() };

// A 202 means the limit even when a reference comes with it.
test.each([
  ['a 202 with a reference', { status: 202, body: { response: { frelId: 'RLC7' } } }, { result: 'overLimit' }],
  ['a yes without a reference', { body: { response: null } }, failed],
  ['a no in the envelope', { body: { status: { code: 400, type: 'NOK' } } }, failed],
  ['an error', { status: 500 }, failed],
  ['no answer', { isCut: true }, failed],
])('of a web form, %s is read as what it is', async (_, planned, outcome) => {
  const { gateway, store } = freshStore({ signedInAs: 'aina' });
  gateway.plan(endpoints.requestRelocation, planned);
  // Any name but cloudGaming goes out through requestRelocation, the endpoint planned above.
  expect(await store.dispatch(sendWebForm('mobilePlanChange', fields))).toEqual(outcome);
});
