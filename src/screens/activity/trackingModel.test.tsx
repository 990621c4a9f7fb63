/*
 * Checks how the status of an order line and the latest courier entry become the stages of a
 * timeline. The icons of the events are folded into a short string, so a row of a table reads like
 * the drawn timeline: plus for reached, dot for pending, exclamation mark for failed. The courier
 * cases send one list of entries through the stages, the banner and the tracking number together,
 * because all three have to settle on the same entry.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  getTrackingNumber,
  mobileTrackingModel,
  mobileTrackingModel2,
  mobileTrackingModel3,
} from '@/screens/activity/trackingModel';
import type { OrderLineStatus } from '@/services/types/activity';
import type { TimelineEvent } from '@/store/activity/timeline';
import { store } from '@/store/store';

/**
 * An icon that has no sign here adds nothing to the joined string, so the marks come out too short
 * and the comparison fails.
 */
const signs: Record<string, string> = { check_circle: '+', uncheck_circle: '.', exclamation_circle: '!' };
const marksOf = (events: TimelineEvent[]) => events.map(({ icon }) => signs[icon]).join('');

// The first row passes its model as the string '2', and the last uses a model without stages of
// its own, which gets the three usual ones.
test.each<[OrderLineStatus, string, string]>([
  [{ Model: '2', lineStage: 'PENDING DELIVERY' }, '+++.', 'Delivery'],
  [{ Model: 3, lineStage: 'PORT IN AFTER DELIVERY' }, '+...', 'Submitted'],
  [{ Model: 4, lineStage: 'PORT IN REJECTED', StageError: 'Y' }, '+++!.', 'Port In'],
  [{ Model: 1, lineStage: 'COMPLETED' }, '+++', 'Completed'],
  [{ Model: 1, lineStage: 'In Progress' }, '+..', 'Submitted'],
  [{ Model: 9 }, '+..', 'Submitted'],
])('the stages of %j', (line, marks, current) => {
  const events = mobileTrackingModel(line.Model, line, 'light');
  // The titles of all bold events are spread into the compared array, so a second bold stage would
  // fail the test as surely as a wrong one.
  expect([marksOf(events), ...events.filter(({ isBold }) => isBold).map(({ title }) => title)]).toEqual([
    marks,
    current,
  ]);
});

// Empty advice still counts as advice; null hides the reason together with it. The chat button
// depends on StageError alone and shows in both cases.
test.each([
  ['', true],
  [null, false],
])('with the advice %j a rejection is told: %s', (SettleAdvise, isTold) => {
  const [stage] = mobileTrackingModel(1, { StageError: 'Y', RejectDescription: 'Unpaid', SettleAdvise }, 'light');
  render(<Provider store={store}>{stage?.description}</Provider>);
  expect(screen.queryByText('Unpaid') !== null).toBe(isTold);
  expect(screen.getByText('Chat with us')).toBeTruthy();
});

// The last row is spelled in lower case: it matches no status, so there are no stages and the
// banner falls back to the one in progress.
test.each([
  ['Submitted', '+..', 'Proccessed at delivery facility', ['#E7E6E6', '#E7E6E6'], 'In Progress'],
  ['Unsuccessful Attempt 2', '++.', 'Out for delivery', ['#4BB543', '#E7E6E6'], 'In Progress'],
  ['Pending Cancellation', '+!.', 'Out for delivery', ['#4BB543', '#E7E6E6'], 'In Progress'],
  ['Delivered', '+++', 'Successful delivered', ['#4BB543', '#4BB543'], 'Completed'],
  ['Cancelled', '+!!', 'Cancelled', ['#4BB543', 'red'], 'Cancelled'],
  ['delivered', '', undefined, [], 'In Progress'],
])('a courier whose latest event is "%s"', (trackingStatus, marks, described, lines, label) => {
  // Two entries share the highest rowNo, 3. The earlier one has to win, which is why NEW is
  // expected and not TWIN.
  const entries = [
    { rowNo: 1, trackingStatus: 'Created', trackingNo: 'OLD' },
    { rowNo: 3, trackingStatus, trackingDesc: 'News', trackingNo: 'NEW' },
    { rowNo: 3, trackingStatus: 'In Transit', trackingNo: 'TWIN' },
  ];
  const events = mobileTrackingModel2(entries);
  expect(marksOf(events)).toBe(marks);
  expect(events.find(({ description }) => description === 'News')?.title).toBe(described);
  expect(events.flatMap(({ lineColor }) => lineColor ?? [])).toEqual(lines);
  expect([mobileTrackingModel3(entries).statusLabel, getTrackingNumber(entries)]).toEqual([label, 'NEW']);
});
