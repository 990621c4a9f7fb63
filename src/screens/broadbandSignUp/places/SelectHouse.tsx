import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { navigate } from '@/routes/navigate';
import { HeaderOstraHome } from '@/screens/broadbandSignUp/HeaderOstraHome';
import { FilterHeading, PickerFilter, UnitFilter } from '@/screens/broadbandSignUp/places/filters';
import { PlaceRow } from '@/screens/broadbandSignUp/places/PlaceRow';
import { Signage } from '@/screens/broadbandSignUp/places/signs';
import type { CoverageAddress } from '@/services/types/premises';
import { logEvent } from '@/store/analytics/firebase.requests';
import { saveInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { openAddressForm } from '@/store/broadbandSignUp/places/address.requests';
import { toInstallationAddress } from '@/store/broadbandSignUp/places/addressUtil';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { followed } from '@/utils/addresses';
import { asText } from '@/utils/text';

function lineOf({ unit, floor, area }: CoverageAddress): string {
  const level = floor && floor !== '-' ? `LEVEL ${floor}, ` : '';
  const door = floor ? followed(unit, ', ', '-') + level : followed(unit, ', ');
  return (unit ? door : '') + asText(area);
}

/** What the last search found. After one that failed the store still holds the houses of another place. */
function usePremises() {
  const { addressListFromSolr, filterStreet, filterBuildingList, hasError } = useAppSelector(
    (state) => state.ostraHome.address,
  );
  // Storing a typed address clears the error, but does not make that list this place's.
  const [outdated, setOutdated] = useState<CoverageAddress[] | null>(null);
  if (hasError && outdated !== addressListFromSolr) setOutdated(addressListFromSolr);
  if (!addressListFromSolr || addressListFromSolr === outdated) return { premises: [], streets: [], buildings: [] };
  return { premises: addressListFromSolr, streets: filterStreet ?? [], buildings: filterBuildingList ?? [] };
}

type Filter = Pick<CoverageAddress, 'street' | 'building'> & { unit: string };

const isUnit = (premise: CoverageAddress, unit: string) => !unit || premise.unit === unit;

/** Which premises show, by the control that was used last. */
const rules = {
  unit: (premise, { unit }) => asText(premise.unit).includes(unit),
  street: (premise, { unit, street, building }) =>
    premise.street === street && (!premise.building || premise.building === building) && isUnit(premise, unit),
  building: (premise, { unit, building }) => premise.building === building && isUnit(premise, unit),
} satisfies Record<keyof Filter, (premise: CoverageAddress, filter: Filter) => boolean>;

function Houses({ place, premises, streets, buildings }: { place?: string } & ReturnType<typeof usePremises>) {
  const dispatch = useAppDispatch();
  const [isShowFilter, setShowFilter] = useState(false);
  const [chosen, setChosen] = useState<Filter & { by: keyof Filter }>({ unit: '', by: 'unit' });
  const filter = { street: streets[0]?.value, building: buildings[0]?.value, ...chosen };
  const narrow = (by: keyof Filter) => (value: string) => setChosen({ ...chosen, [by]: value, by });
  const shown = premises.filter((premise) => rules[filter.by](premise, filter));
  const canFilter = streets.length > 0;

  function pick(premise: CoverageAddress) {
    dispatch(saveInstallationAddress(toInstallationAddress(premise)));
    navigate('zelvoHomeCustomerProfile');
  }

  function typeAddress() {
    logEvent('QX23');
    openAddressForm();
  }

  return (
    <Container>
      <HeaderOstraHome currentPosition={1} />
      <FlatList
        data={shown}
        keyExtractor={(_premise, index) => String(index)}
        renderItem={({ item }) => <PlaceRow onPress={() => pick(item)}>{lineOf(item)}</PlaceRow>}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <View style={{ gap: 16 }}>
            <ContentTitle text="Find and select your house" />
            <Signage>
              {Boolean(place) && <Text type={{ textSize: 'Description' }}>{asText(place)}</Text>}
              <TextLink align="left" onPress={() => navigate('SearchAddress', { searchText: null })}>
                Change Location
              </TextLink>
            </Signage>
            <FilterHeading
              title="Nearby House"
              isShowFilter={isShowFilter}
              onPressFilter={canFilter ? () => setShowFilter(!isShowFilter) : undefined}
            />
            {isShowFilter && canFilter && (
              <View style={styles.panel}>
                <UnitFilter value={filter.unit} onChangeText={narrow('unit')} />
                <PickerFilter
                  label="STREET"
                  data={streets}
                  selectedValue={filter.street}
                  onValueChange={narrow('street')}
                />
                {buildings.length > 0 && (
                  <PickerFilter
                    label="BUILDING NAME"
                    data={buildings}
                    selectedValue={filter.building}
                    onValueChange={narrow('building')}
                  />
                )}
              </View>
            )}
          </View>
        }
        ListFooterComponent={
          <View style={styles.foot}>
            <TextLink onPress={typeAddress}>Couldn't find your address?</TextLink>
            {shown.length === 0 && (
              <Text type={{ textSize: 'Description', textColor: 'grey' }}>No nearby house found.</Text>
            )}
          </View>
        }
      />
    </Container>
  );
}

/** The customer picks their house among those near the place on the map. Another place begins without filters. */
export function SelectHouse() {
  const place = useAppSelector((state) => state.ostra.smartMap.selectedAddress?.formatted_address);
  const found = usePremises();
  return <Houses key={place} place={place} {...found} />;
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40 },
  panel: { gap: 16, marginBottom: 8 },
  foot: { alignItems: 'center', gap: 8, marginTop: 20 },
});
