/*
 * Sends reports through the real store to a test gateway, and checks both the request that went
 * out and the id that stays in the state.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { sendReport } from '@/store/core/report.requests';
import { store } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

test('a report goes out without a customer, and is known by its id until the next one', async () => {
  const { gateway } = freshStore();
  gateway.plan(endpoints.sendErrorMessage, { status: 200, headers: { 'x-gravitee-transaction-id': 'T1' } });
  await store.dispatch(sendReport({ error_message: 'Token_Invalid', access_token: 'secret' }));
  const [sent] = gateway.requestsTo(endpoints.sendErrorMessage);
  const body = sent?.body;
  expect(sent?.headers.authorization).toBeUndefined();
  expect(body).toMatchObject({ id: null, device_os: 'android', error_details: { error_message: 'Token_Invalid' } });
  expect(body.date_time).toMatch(/^\d\d [A-Z][a-z]{2} \d{4}, \d\d:\d\d$/);
  // The whole body is searched, so the token may not turn up under another key either.
  expect(JSON.stringify(body)).not.toContain('secret');
  expect(store.getState().report.trxID).toBe('T1');

  // With the connection cut the send fails, yet the thunk resolves and the earlier id survives.
  gateway.disconnect();
  await store.dispatch(sendReport({}));
  expect(store.getState().report.trxID).toBe('T1');
});
