import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { FilterChips } from '@/components/buttons/FilterChips';
import { FlatlistWithLoading } from '@/components/lists/FlatlistWithLoading';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { activityChips } from '@/config/activity';
import { ActivityCard } from '@/screens/activity/ActivityCard';
import type { ActivityRecord } from '@/services/types/activity';
import { isCacheValid } from '@/store/accounts/cacheState.requests';
import { shownActivities } from '@/store/activity/activities';
import { getActivities, setActivityCategory } from '@/store/activity/activities.requests';
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from '@/store/store';

const renderCard = ({ item }: { item: ActivityRecord }) => <ActivityCard entry={item} />;
const keyOf = ({ referenceNumber }: ActivityRecord) => referenceNumber;

const chosenCode = ({ persist }: RootState) => persist.cacheState.activities.selectedCategory?.category;

const load = (): AppThunk => (dispatch, getState) => void dispatch(getActivities(chosenCode(getState())));

const loadUnlessFresh = (): AppThunk => (dispatch, getState) => {
  if (!isCacheValid('activity_list') || shownActivities(getState()).length === 0) dispatch(load());
};

/** A list that was thrown away is asked for at once, and so is on its way already. */
const loadIfOutdated = (): AppThunk => (dispatch, getState) => {
  if (getState().persist.cacheState.activities.cacheTime !== 0 && !isCacheValid('activity_list')) dispatch(load());
};

/** Nothing was asked for since the saved list was thrown away. */
const wasEmptied = ({ persist, activities }: RootState) =>
  persist.cacheState.activities.cacheTime === 0 && !activities.isLoading && !activities.hasError;

/**
 * Loads the list on entry unless the saved one will do, for another identity, when the saved one is gone, and on coming
 * back to one that is out of date. Not sooner than that: a load closes the entry that is open.
 */
function useListLoads() {
  const dispatch = useAppDispatch();
  const idValue = useAppSelector((state) => state.persist.profile.idValue);
  const isEmptied = useAppSelector(wasEmptied);
  const known = useRef<{ idValue: typeof idValue }>(undefined);

  useEffect(() => {
    const before = known.current;
    known.current = { idValue };
    if (before && before.idValue !== idValue) dispatch(load());
    else if (idValue !== null && (!before || isEmptied)) dispatch(loadUnlessFresh());
  }, [dispatch, idValue, isEmptied]);

  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) dispatch(loadIfOutdated());
      return () => {
        hasLeft.current = true;
      };
    }, [dispatch]),
  );
}

function Chips() {
  const dispatch = useAppDispatch();
  const code = useAppSelector(chosenCode) || 'ORDER';
  const choose = (title: string) => {
    const chip = activityChips.find((row) => row.title === title);
    if (chip) void dispatch(setActivityCategory(chip));
  };
  return (
    <FilterChips
      choices={activityChips.map(({ title }) => title)}
      chosen={activityChips.find(({ category }) => category === code)?.title}
      onChoose={choose}
    />
  );
}

/** The customer's recent orders or technical reports. */
export function Activity() {
  const dispatch = useAppDispatch();
  const entries = useAppSelector(shownActivities);
  const isLoading = useAppSelector((state) => state.activities.isLoading);
  const isSignedIn = useAppSelector((state) => Boolean(state.persist.profile.id));
  // A load that was under way at sign-out ends as a failure, which is nothing to tell a guest.
  const hasError = useAppSelector((state) => state.activities.hasError) && isSignedIn;
  const reload = useCallback(() => dispatch(load()), [dispatch]);
  useListLoads();

  return (
    <>
      {!hasError && (
        <View>
          <Text
            type={{ textSize: 'Description', textColor: 'grey' }}
            style={{ marginHorizontal: 20, marginTop: 16, marginBottom: isSignedIn ? 0 : 16 }}
          >
            Your recent accounts activity
          </Text>
          {isSignedIn && <Chips />}
        </View>
      )}
      <WithCommonAndError screenType="Activity" error={hasError} fetchApi={reload}>
        <FlatlistWithLoading
          type="Activity"
          data={entries}
          renderItem={renderCard}
          keyExtractor={keyOf}
          fetchApi={reload}
          loading={isLoading}
          showActivityIndicator
          windowSize={5}
        />
      </WithCommonAndError>
    </>
  );
}

/** The same as a screen of its own. */
export const ActivityScreen = () => (
  <Container>
    <Header />
    <Activity />
  </Container>
);
