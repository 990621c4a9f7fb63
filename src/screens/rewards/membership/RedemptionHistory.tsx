import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FilterButton } from '@/components/buttons/FilterButton';
import { CardView } from '@/components/lists/CardView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate } from '@/routes/navigate';
import { NothingListed, Waiting } from '@/screens/rewards/notices';
import type { PointsTransaction } from '@/services/types/rewards';
import { getRedemptionHistory, knowMembership } from '@/store/rewards/membership.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { patterns, readDay } from '@/utils/dates';
import { htmlTagRemover } from '@/utils/formatters';
import { asText } from '@/utils/text';

/** A range that was chosen at an earlier visit stays in force. */
const loadHistory = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(knowMembership());
  const held = getState().rewards.rewards.redemptionHistory;
  await dispatch(getRedemptionHistory(held?.fromDate, held?.toDate));
};

function Entry({ entry: { name, description, created_at, expiry_at } }: { entry: PointsTransaction }) {
  const expiry = readDay(expiry_at)?.format(patterns.date);
  return (
    <View style={styles.entry}>
      <View style={styles.what}>
        <Text isBold type={{ textSize: 'Description' }}>
          {asText(name)}
        </Text>
        <Text type={{ textSize: 'Description2' }}>{htmlTagRemover(asText(description))}</Text>
        {expiry && <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Expiry Date: {expiry}</Text>}
      </View>
      <Text isBold type={{ textSize: 'Description2' }} style={styles.when}>
        {readDay(created_at)?.format(patterns.date)}
      </Text>
    </View>
  );
}

function Entries() {
  const dispatch = useAppDispatch();
  const { redemptionHistory, isLoading, isTallixLoading } = useAppSelector((state) => state.rewards.rewards);
  const history = redemptionHistory?.history;
  if (history?.length) return history.map((entry) => <Entry key={entry.id} entry={entry} />);
  if (history) return <NothingListed>You don’t have any redeemed rewards yet.</NothingListed>;
  if (!redemptionHistory || isLoading || isTallixLoading) return <Waiting height={120} />;
  return <CommonPage type="Layout" onPressCallApiAgain={() => void dispatch(loadHistory())} />;
}

/** What the member has redeemed, always or between two days. */
export function RedemptionHistory() {
  const dispatch = useAppDispatch();
  const { iconColor } = useTheme();
  const held = useAppSelector((state) => state.rewards.rewards.redemptionHistory);
  const [from, to] = [held?.fromDate, held?.toDate].map((day) => readDay(day)?.format('DD/MM/YYYY'));
  const range = from && to ? `${from} - ${to}` : 'Select Date Range';

  useEffect(() => void dispatch(loadHistory()), [dispatch]);

  return (
    <CardView style={styles.card}>
      <Text role="heading" isBold type={{ textSize: 'Header' }}>
        Redemption History
      </Text>
      <FilterButton
        type="Open"
        aria-label={range}
        hitSlop={6}
        onPress={() => navigate('FilterTransactionCalendar')}
        style={styles.chip}
      >
        <Glyph name="fa:calendar" size={13} color={iconColor} />
        {`  ${range}`}
      </FilterButton>
      <Row>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Vouchers</Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Redemption Date</Text>
      </Row>
      <Entries />
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { gap: 15, padding: 15 },
  chip: { marginHorizontal: 0, minHeight: 34, paddingHorizontal: 14, borderRadius: 17, fontSize: 12 },
  entry: { flexDirection: 'row' },
  what: { width: '70%', gap: 3, paddingRight: 8 },
  when: { width: '30%', textAlign: 'right' },
});
