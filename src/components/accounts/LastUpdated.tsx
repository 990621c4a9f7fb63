import { Text } from '@/components/base/Text';
import { useAppSelector } from '@/store/store';
import { patterns, showDate } from '@/utils/dates';

/** How old the list of accounts is, when that is known. */
export function LastUpdated() {
  const cacheTime = useAppSelector((state) => state.persist.cacheState.accounts.cacheTime);
  if (!cacheTime) return null;
  return (
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={{ textAlign: 'center' }}>
      Last updated on {showDate(cacheTime * 1000, patterns.lastUpdated)}. Pull to refresh.
    </Text>
  );
}
