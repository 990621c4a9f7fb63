import { renderHook } from '@testing-library/react-native';

import { usePagedList } from '@/components/lists/usePagedList';

/** The list is 800 high and holds 2000. */
const at = (y: number) =>
  ({
    nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 800 } },
  }) as never;

test.each([
  ['a list that nobody scrolls', ['end'], 0],
  ['a pull to refresh', [-60, 'end'], 0],
  ['a scroll to the end', [900, 'end', 1000, 'loaded', 1100], 1],
  ['an end that was told before the scroll', ['end', 900], 1],
  ['the end of a list that has grown since', ['end', 100], 0],
  ['an end that is told again while the page loads', [900, 'end', 1000, 'end'], 1],
  ['a second scroll to the end', [900, 'end', 'loaded', 1000, 'end'], 2],
])('%s, %j, asks for %i pages', async (_, steps, pages) => {
  const loadMore = jest.fn(() => Promise.resolve());
  const list = renderHook(() => usePagedList(loadMore)).result.current;
  for (const step of steps) {
    if (typeof step === 'number') list.onScroll(at(step));
    else if (step === 'end') list.onEndReached();
    else await new Promise((resolve) => setTimeout(resolve));
  }
  expect(loadMore).toHaveBeenCalledTimes(pages);
});
