/*
 * Searches hotspots by text and lists the answers, or explains why there are none to show. Typing
 * changes local text, an effect turns it into a request, and the rows or the failure come back
 * through the store shared with the map. A pick stores the hotspot, loads its surroundings and
 * returns to the map. Failures stay in the store until a later request or the header's arrow
 * clears them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Illustration } from '@/components/base/pictures/Illustration';
import { ArrowRight } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TouchableListItem } from '@/components/lists/TouchableListItem';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { ScrollView } from '@/components/page/ScrollView';
import { PlaceSearchField } from '@/components/support/MapSearchComponent';
import { pagePictures } from '@/config/look/assets';
import { defaultRegion } from '@/config/map';
import { appMetrics } from '@/platform/appMetrics';
import { getPosition } from '@/platform/maps/position';
import { goBack } from '@/routes/navigate';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { type HotspotSuggestion, resetError, type SearchError, setSelectedWifiAP } from '@/store/support/wifi';
import { getNearByWifiAP, getUserNearByWifiData, getWifiData } from '@/store/support/wifi.requests';
import { patterns, showDate } from '@/utils/dates';
import { asText } from '@/utils/text';

/**
 * ErrorMessage uses a line as its React key, so the lines of one entry have to differ from each
 * other.
 */
const troubles = {
  offline: {
    picture: pagePictures.no_internet_connection,
    title: 'You seem to be offline',
    lines: ['Something has gone wrong with your internet connection', 'Try checking your internet setting'],
  },
  searchFailed: {
    picture: pagePictures.page_error,
    title: 'Uh oh! something went wrong',
    lines: ['Thank you for your patience while we are putting the pieces together'],
  },
  mapFailed: {
    picture: pagePictures.no_internet_connection,
    title: "Uh oh! We couldn't locate the wifi",
    lines: ['Please refine your search and try again'],
  },
};

/**
 * Gives something like "Error 5031 v: 1.0 09:30". A failure without a code leaves an empty piece,
 * which the filter drops, so that the line reads "Error v: 1.0 09:30" with no double space.
 */
const errorLine = ({ errorCode }: SearchError) =>
  ['Error', asText(errorCode), 'v:', appMetrics.version, showDate(new Date(), patterns.time)].filter(Boolean).join(' ');

function ErrorMessage({ isConnected, error }: { isConnected: boolean; error?: SearchError }) {
  // A lost connection outranks the rest. With a connection, an error object means that the search
  // failed; without one, the failure is taken to be the map's.
  const { picture, title, lines } = troubles[isConnected ? (error ? 'searchFailed' : 'mapFailed') : 'offline'];
  return (
    <PageBody isCentred gap={10}>
      <Illustration name={picture} size={150} />
      <Text role="alert" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
        {title}
      </Text>
      {(error ? [...lines, errorLine(error)] : lines).map((line) => (
        <Text key={line} type={{ textSize: 'Description', textColor: 'grey' }} style={styles.centred}>
          {line}
        </Text>
      ))}
    </PageBody>
  );
}

function LocationList({ data }: { data: HotspotSuggestion[] }) {
  const dispatch = useAppDispatch();
  const { iconColor } = useTheme();

  // The selection is stored before going back, so the map finds it there on return. The request
  // for the hotspots around it is not awaited, and its rows reach the map through the store while
  // the screens change.
  function pick(row: HotspotSuggestion) {
    dispatch(setSelectedWifiAP(row));
    void dispatch(getNearByWifiAP(row));
    goBack();
  }

  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 20 }}>
      {data.map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the access points of one site may share all else
        <TouchableListItem key={place} isRow onPress={() => pick(row)} style={styles.row}>
          <View style={{ flex: 1, gap: 3 }}>
            <Text isBold type={{ textSize: 'Title' }}>
              {asText(row.title)}
            </Text>
            <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{asText(row.description)}</Text>
          </View>
          <ArrowRight size={24} color={iconColor} />
        </TouchableListItem>
      ))}
    </ScrollView>
  );
}

/** Finds a hotspot by its name or place. While nothing has been found yet, it suggests those nearby. */
export function SearchWifiScreen() {
  const dispatch = useAppDispatch();
  const { wifiData, hasError, error } = useAppSelector((state) => state.maps.wifi);
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const [text, setText] = useState('');
  // An effect event reads the current rows without making them a dependency. As a dependency they
  // would rerun the effect on each answer, and the same text would be searched for again.
  const hasSuggestions = useEffectEvent(() => wifiData.length > 0);

  // Text starts a search. An emptied field keeps the rows of the last search, if there are any;
  // with none, the customer is located and hotspots nearby are suggested.
  useEffect(() => {
    if (text) void dispatch(getWifiData(text));
    if (text || hasSuggestions()) return;
    let isWanted = true;
    // A rough position up to ten seconds old will do, and the wait ends after five. Without a fix
    // the default region stands in, so there are suggestions even then.
    void getPosition({ enableHighAccuracy: false, timeout: 5000, maximumAge: 10_000 }).then((fix) => {
      if (isWanted) void dispatch(getUserNearByWifiData({ coordinate: fix ?? defaultRegion }));
    });
    // Runs when the text changes or the screen closes. A position found after that is dropped, or
    // its suggestions could replace the results of what was typed in the meantime.
    return () => {
      isWanted = false;
    };
  }, [dispatch, text]);

  // Only the header's arrow clears the failure. Leaving in another way keeps it, and the message
  // is there again when the screen is reopened.
  function leave() {
    dispatch(resetError());
    goBack();
  }

  return (
    <Container>
      <Header isSolid onPress={leave} />
      <PlaceSearchField placeholder="Find me wifi at ..." value={text} onChangeText={setText} />
      <Text role="heading" type={{ textSize: 'Description2', textColor: 'grey' }} style={styles.label}>
        Suggestion...
      </Text>
      {isConnected && !hasError ? (
        <LocationList data={wifiData} />
      ) : (
        <ErrorMessage isConnected={isConnected} error={error} />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 4 },
  row: { gap: 12, paddingVertical: 14 },
  centred: { textAlign: 'center' },
});
