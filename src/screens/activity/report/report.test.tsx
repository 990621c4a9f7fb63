import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate } from '@/routes/navigate';
import { ActivityRequestServiceInfo } from '@/screens/activity/report/sections';
import type { ServiceAccount } from '@/services/types/accounts';
import type { TicketDetails } from '@/services/types/activity';
import { getRequestDetailSuccess } from '@/store/activity/opened';
import { reloadOpened } from '@/store/activity/opened.requests';
import { store } from '@/store/store';
import { withActivities } from '@/testing/activities';
import { findMap } from '@/testing/map';
import { holdTheClock } from '@/testing/time';

const DETAILS = endpoints.getActivityRequestDetail;
const NOTICE = 'Oh oh, Something went wrong.';

const shown = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

test('a report has the dates and buttons of its status', async () => {
  const { open } = await withActivities('ORBELFORCE');
  const expected = {
    TR6001: ['APPOINTMENT DATE', 'TRACK TECHNICIAN'],
    TR6002: ['CASE COMPLETED DATE'],
    TR6003: ['CASE CANCELLED DATE', 'Chat with us'],
  };
  for (const [reference, texts] of Object.entries(expected)) {
    await open(reference);
    await screen.findByText(reference);
    expect(shown(/(APPOINTMENT|COMPLETED|CANCELLED) DATE|TRACK TECH|Chat with/)).toEqual(texts);
    goBack();
  }
});

test('a report without its progress says so once, for a while, and has nothing to track', async () => {
  holdTheClock();
  const { gateway, open } = await withActivities('ORBELFORCE');
  await open('TR6005');
  await screen.findByText(NOTICE);
  expect(screen.getByRole('link', { name: 'Track Status' })).toBeDisabled();
  await waitFor(() => expect(shown(/^Oh oh/)).toEqual([]));
  await store.dispatch(reloadOpened());
  await screen.findByText('Not Available');
  expect(shown(/^Oh oh/)).toEqual([]);

  goBack();
  await open('TR6005');
  const refresh = await screen.findByRole('button', { name: 'Refresh' });
  gateway.plan(DETAILS, { status: 500 });
  fireEvent.press(refresh);
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  await screen.findByText('Not Available');
  expect(shown(/^Oh oh/)).toEqual([]);
  expect(gateway.requestsTo(DETAILS).at(-1)?.query).toEqual({ referenceNumber: 'TR6005', category: 'ORBELFORCE' });
});

async function openOnTheWay(changed: TicketDetails) {
  const { open } = await withActivities('ORBELFORCE');
  await open('TR6001');
  await screen.findByText('TR6001');
  store.dispatch(getRequestDetailSuccess({ ...store.getState().activities.activityRequestDetails, ...changed }));
}

test.each<[TicketDetails, number, number]>([
  [{ status: 'In Progress' }, 1, 0],
  [{ technicianDetailsErrorFlag: true }, 1, 0],
  [{ technicianDetails: { technicianName: 'Lim', latitude: '' } }, 0, 0],
  [{ reportStatus: [{ title: 'On Site' }, { title: 'On the way' }] }, 0, 1],
])('with %j the report has %i ways to the map, its progress %i', async (changed, buttons, links) => {
  await openOnTheWay(changed);
  await waitFor(() => expect(shown(/^TRACK TECHNICIAN/)).toHaveLength(buttons));
  fireEvent.press(screen.getByText('Track Status'));
  await screen.findByText('PROGRESS UPDATES');
  expect(shown(/^Track Technician/)).toHaveLength(links);
});

test('the map takes coordinates as texts too, and gives way to the card when one is none', async () => {
  const technician = { technicianName: 'Lim', latitude: '3.15', longitude: '101.7', etta: '-' };
  await openOnTheWay({ technicianDetails: technician });
  navigate('TechnicianTracking');
  expect((await findMap()).ledTo()).toEqual({ latitude: 3.15, longitude: 101.7, zoom: 18 });
  expect(screen.getByText('⏱ ON THE WAY')).toBeTruthy();

  store.dispatch(getRequestDetailSuccess({ technicianDetails: { ...technician, longitude: '', etta: '10:45 am' } }));
  await screen.findByText('⏱ 10:45 AM');
  expect(screen.queryAllByTestId('map')).toHaveLength(0);
});

test.each([
  ['2024-05-01T00:00:00Z', ['01 May 2024']],
  ['2024-04-30T16:00:00Z', ['01 May 2024']],
  ['2024-05-01', ['01 May 2024']],
  ['-', []],
])('a service that began on %s shows the day in Malaysia', (ContractStartDate, days) => {
  const service = { ContractStartDate } as ServiceAccount;
  render(<ActivityRequestServiceInfo serviceInformation={service} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(shown(/2024/)).toEqual(days);
});
