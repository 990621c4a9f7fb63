import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { Maintenance, MaintenanceGeneral } from '@/screens/core/Maintenance';
import { store } from '@/store/store';
import { maintenanceShown } from '@/store/ui/app';

const time = '2026-11-20T23:30:00';
const entry = (maintenanceMode: string, estimateTimeToResolve = time) => ({
  navigation: 'Pay',
  status: true,
  maintenanceMode,
  estimateTimeToResolve,
});
const feature = (...values: Parameters<typeof entry>) => <Maintenance data={entry(...values)} />;
const app = (info?: ReturnType<typeof entry>) => <MaintenanceGeneral maintenanceInfo={info} />;

test.each<[string, ReactElement, RegExp]>([
  ['an outage', feature('UNPLANNED'), /^We'll be back online by 20 Nov 2026, 11:30 PM Thank/],
  ['planned work', feature('PLANNED'), /^We should be back online on 20 Nov 2026, 11:30 PM Thank/],
  ['an unreadable end', feature('PLANNED', 'soon'), /^Thank you for your patience.$/],
  ['an outage of the whole app', app(entry('UNPLANNED')), /online soon. 20 Nov 2026, 11 PM Please/],
  ['a window by the clock', app(), /^We'll be back online by 20 Nov 2026, 11 PM During/],
])('the page for %s says when to come back', (_, page, text) => {
  store.dispatch(maintenanceShown(new Date(time).getTime() / 1000));
  render(<Provider store={store}>{page}</Provider>);
  expect(screen.getByText(text)).toBeTruthy();
});
