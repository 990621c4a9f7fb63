import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The end is near when less than this share of the list's own height is left to scroll. */
const NEAR_END = 0.5;

/**
 * The props that make a list ask for its next page, one at a time, when the customer scrolls to its end. A list that
 * is merely short asks for nothing. Any scroll counts: a browser reports no momentum, and a slow finger has none.
 */
export function usePagedList(loadMore: () => Promise<unknown>) {
  const paging = useRef({ hasScrolled: false, isDue: false, isLoading: false }).current;

  async function ask() {
    if (!paging.hasScrolled || !paging.isDue || paging.isLoading) return;
    Object.assign(paging, { hasScrolled: false, isDue: false, isLoading: true });
    await loadMore().finally(() => {
      paging.isLoading = false;
    });
  }

  return {
    onEndReachedThreshold: NEAR_END,
    // A list tells of its end only once, and may do so before it has been scrolled at all.
    onEndReached() {
      paging.isDue = true;
      void ask();
    },
    onScroll({
      nativeEvent: { contentOffset, contentSize, layoutMeasurement },
    }: NativeSyntheticEvent<NativeScrollEvent>) {
      const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
      // Pulling to refresh scrolls too, but above the start.
      paging.hasScrolled = contentOffset.y > 0;
      if (left <= layoutMeasurement.height * NEAR_END) void ask();
    },
  };
}
