import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { dense } from '@/platform/appMetrics';
import { navigate } from '@/routes/navigate';
import { ErrorPage } from '@/screens/broadbandSignUp/places/ErrorPage';
import { FilterHeading, PickerFilter, UnitFilter } from '@/screens/broadbandSignUp/places/filters';
import { AreaCoveredSignage } from '@/screens/broadbandSignUp/places/signs';
import type { CoverageAddress } from '@/services/types/premises';
import { saveInstallationAddress, updateFuzzyList } from '@/store/broadbandSignUp/places/address';
import { getAddressListFromSolr, openAddressForm } from '@/store/broadbandSignUp/places/address.requests';
import { addressUtil, Search, toInstallationAddress } from '@/store/broadbandSignUp/places/addressUtil';
import { ceasePagination, setItemList, stackList } from '@/store/broadbandSignUp/places/pagination';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Filter {
  unit: string;
  street: string | null;
  building: string | null;
}

function narrowed(premises: CoverageAddress[], { unit, street, building }: Filter): CoverageAddress[] {
  const there = premises.filter(
    (premise) => (!building || premise.building === building) && (!street || premise.street === street),
  );
  return unit
    ? Search.unit(there)
        .search(unit)
        .map(({ item }) => item)
    : there;
}

function AddressFilter({ filter, onChange }: { filter: Filter; onChange: (filter: Filter) => void }) {
  const streets = useAppSelector((state) => state.ostraHome.address.filterStreet) ?? [];
  const buildings = useAppSelector((state) => state.ostraHome.address.filterBuildingList) ?? [];
  const [isShowFilter, setShowFilter] = useState(false);
  const canFilter = streets.length > 0;
  return (
    <>
      <FilterHeading
        title="Now, choose your exact location"
        note="Filter to find your unit number"
        isShowFilter={isShowFilter}
        onPressFilter={canFilter ? () => setShowFilter(!isShowFilter) : undefined}
      />
      <Text isBold type={{ textSize: 'Description' }}>
        Results
      </Text>
      {isShowFilter && canFilter && (
        <View style={{ gap: 16 }}>
          <UnitFilter value={filter.unit} onChangeText={(unit) => onChange({ ...filter, unit })} />
          <PickerFilter<string | null>
            label="STREET"
            data={streets}
            placeholder={{ label: 'Select Street', value: null }}
            selectedValue={filter.street}
            onValueChange={(street) => onChange({ ...filter, street })}
          />
          <PickerFilter<string | null>
            label="BUILDING NAME"
            data={buildings}
            placeholder={{ label: 'Select Building', value: null }}
            selectedValue={filter.building}
            disabled={buildings.length === 0}
            onValueChange={(building) => onChange({ ...filter, building })}
          />
        </View>
      )}
    </>
  );
}

function AddressCard({ item, onPress }: { item: CoverageAddress; onPress: () => void }) {
  const { iconColor } = useTheme();
  const { houseDetails, sectionDetails } = addressUtil.formatted(item);
  // A premise without a unit or a section would leave a gap.
  const lines = `${houseDetails}\n${sectionDetails}`.split('\n').filter((line) => line.trim());
  return (
    <CardView isStill onPress={onPress} style={styles.card}>
      <Text type={{ textSize: 'Description' }} style={{ flex: 1, lineHeight: 19 }}>
        {lines.join('\n')}
      </Text>
      <ArrowRight size={dense(26, 28)} color={iconColor} />
    </CardView>
  );
}

/** The premises that fibre reaches where the customer is. They pick theirs, and go on to the plans. */
export function CheckCoverage() {
  const dispatch = useAppDispatch();
  const { addressListFromSolr, fuzzyList, isLoading, hasError } = useAppSelector((state) => state.ostraHome.address);
  const { selectedPlan, tacVerification } = useAppSelector((state) => state.ostraHome.ostraHome);
  const selectedAddress = useAppSelector((state) => state.ostra.smartMap.selectedAddress);
  const items = useAppSelector((state) => state.pagination.items);
  const [filter, setFilter] = useState<Filter>({ unit: '', street: null, building: null });
  const search = () => void dispatch(getAddressListFromSolr(selectedAddress));
  const searchOnOpening = useEffectEvent(search);

  useEffect(() => {
    searchOnOpening();
    return () => void dispatch(ceasePagination());
  }, [dispatch]);

  useEffect(() => {
    const view = narrowed(addressListFromSolr ?? [], filter);
    dispatch(updateFuzzyList(view));
    dispatch(setItemList(view));
  }, [dispatch, addressListFromSolr, filter]);

  function pick(premise: CoverageAddress) {
    dispatch(saveInstallationAddress(toInstallationAddress(premise, premise.street_type)));
    const isUnderWay = selectedPlan && tacVerification?.FeResponse === 'Tac verified';
    navigate(isUnderWay ? 'zelvoHomeCustomerProfile' : 'zelvoHomeMain');
  }

  return (
    <Container>
      <Header isSolid caption="Check Coverage" />
      {hasError ? (
        <ErrorPage method={search} />
      ) : (
        <>
          <FlatList
            data={isLoading ? [] : addressUtil.removeDuplicate(items)}
            keyExtractor={({ address_id }, index) => address_id || `#${index}`}
            renderItem={({ item }) => <AddressCard item={item} onPress={() => pick(item)} />}
            onEndReached={() => isLoading || dispatch(stackList())}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.page}
            ListHeaderComponent={
              <View style={styles.head}>
                <AreaCoveredSignage isAreaCovered caption={'Great! Your area is covered! \nWe are here for you'} />
                <AddressFilter filter={filter} onChange={setFilter} />
              </View>
            }
            ListEmptyComponent={
              isLoading ? (
                <LoadingActivityIndicator size={30} />
              ) : (
                <Text role="heading" isBold type={{ textSize: 'Header', textColor: 'grey' }} style={styles.nothing}>
                  {'No result found\nin this area...'}
                </Text>
              )
            }
          />
          {fuzzyList.length > 0 && (
            <View style={{ paddingVertical: 6 }}>
              <TextLink onPress={openAddressForm}>Couldn't find your address? Click here.</TextLink>
            </View>
          )}
        </>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 15, paddingTop: 20 },
  head: { gap: 16, paddingHorizontal: 5 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  nothing: { marginTop: 30, textAlign: 'center' },
});
