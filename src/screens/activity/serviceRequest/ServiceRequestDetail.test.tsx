import { act, fireEvent, screen } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { getRequestDetailSuccess } from '@/store/activity/opened';
import { store } from '@/store/store';
import { withActivities } from '@/testing/activities';

test('an enquiry shows after a retry, with a completed date only once it is answered and has one', async () => {
  const { gateway, open } = await withActivities();
  gateway.plan(endpoints.getActivityRequestDetail, { status: 500 });
  await open('SR7002');
  const retry = await screen.findByText('TRY AGAIN');
  // An empty answer has nothing to show either.
  gateway.plan(endpoints.getActivityRequestDetail, { body: { response: {} } });
  await act(async () => fireEvent.press(retry));
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('The pass was charged twice on the same day.')).toBeTruthy();
  expect(screen.getByText('ENQUIRY COMPLETED DATE')).toBeTruthy();

  for (const details of [
    { status: 'Open', enquiryDetails: { dateTimeCompleted: '01 Mar 2024' } },
    { status: 'Resolved', enquiryDetails: { dateTimeCompleted: 'N/A' } },
    { status: 'Approved', enquiryDetails: null },
  ]) {
    store.dispatch(getRequestDetailSuccess({ ...details, ticketNumber: details.status }));
    await screen.findByText(details.status);
    expect(screen.queryAllByText(/COMPLETED DATE|undefined/)).toHaveLength(0);
  }
});
