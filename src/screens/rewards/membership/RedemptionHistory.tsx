import { type ReactNode, useEffect } from 'react';
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FilterButton } from '@/components/buttons/FilterButton';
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

/** The history is one card, of which the list draws a part at a time. */
function CardPart({ style, children }: { style: ViewStyle; children?: ReactNode }) {
  const { colors } = useTheme();
  const look = { backgroundColor: colors.cardColor, borderColor: colors.cardBorderColor };
  return <View style={[styles.part, look, style]}>{children}</View>;
}

function Entry({ entry: { name, description, created_at, expiry_at } }: { entry: PointsTransaction }) {
  const expiry = readDay(expiry_at)?.format(patterns.date);
  return (
    <CardPart style={styles.entry}>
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
    </CardPart>
  );
}

function NoEntries() {
  const dispatch = useAppDispatch();
  const { redemptionHistory, isLoading, isTallixLoading } = useAppSelector((state) => state.rewards.rewards);
  if (redemptionHistory?.history) return <NothingListed>You don’t have any redeemed rewards yet.</NothingListed>;
  if (!redemptionHistory || isLoading || isTallixLoading) return <Waiting height={120} />;
  return <CommonPage type="Layout" onPressCallApiAgain={() => void dispatch(loadHistory())} />;
}

function Head() {
  const { iconColor } = useTheme();
  const held = useAppSelector((state) => state.rewards.rewards.redemptionHistory);
  const [from, to] = [held?.fromDate, held?.toDate].map((day) => readDay(day)?.format('DD/MM/YYYY'));
  const range = from && to ? `${from} - ${to}` : 'Select Date Range';

  return (
    <CardPart style={styles.head}>
      <SectionHeading>Redemption History</SectionHeading>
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
    </CardPart>
  );
}

/** What the member has redeemed, always or between two days. Its children stand above it and scroll with it. */
export function RedemptionHistory({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const history = useAppSelector((state) => state.rewards.rewards.redemptionHistory?.history);

  useEffect(() => void dispatch(loadHistory()), [dispatch]);

  return (
    <FlatList
      data={history}
      windowSize={5}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item }) => <Entry entry={item} />}
      ListHeaderComponent={
        <>
          {children}
          <Head />
        </>
      }
      ListHeaderComponentStyle={{ gap: 15 }}
      ListFooterComponent={<CardPart style={styles.foot}>{!history?.length && <NoEntries />}</CardPart>}
      style={{ backgroundColor: colors.backgroundColor1 }}
      contentContainerStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, paddingBottom: 30 },
  part: { paddingHorizontal: 15, borderLeftWidth: 0.5, borderRightWidth: 0.5 },
  head: { gap: 15, paddingTop: 15, borderTopWidth: 0.5, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  foot: { paddingTop: 15, borderBottomWidth: 0.5, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  chip: { marginHorizontal: 0, minHeight: 34, paddingHorizontal: 14, borderRadius: 17, fontSize: 12 },
  entry: { flexDirection: 'row', paddingTop: 15 },
  what: { width: '70%', gap: 3, paddingRight: 8 },
  when: { width: '30%', textAlign: 'right' },
});
