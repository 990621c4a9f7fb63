import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/base/inlineText';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Modal } from '@/components/overlays/Modal';
import { PopUpCard } from '@/components/overlays/PopUp';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { PlaceSearchField } from '@/components/support/MapSearchComponent';
import { navigate } from '@/routes/navigate';
import { PlaceRow } from '@/screens/broadbandSignUp/places/PlaceRow';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getAddressList, getGeocodeByAddress } from '@/store/broadbandSignUp/places/smartMap.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

const tips = [
  'If you live in a landed property, use your complete street address. Start with the street name for example "Jalan, Bukit, Taman" and so on.',
  'If you live in an apartment or building with several floors, start with the building name, followed by the street name. For example "M City, Jalan Ampang." Or "Armanee Condominium, Jalan PJU 10/1c".',
];

function QuickTipCard({ setQuickTipCardVisibility: hide }: { setQuickTipCardVisibility: () => void }) {
  return (
    <Modal label="Quick Tip" animation="fade" onBack={hide}>
      <View style={styles.backdrop}>
        <PopUpCard title="Quick Tip" onClose={hide} buttons={<ButtonGradient onPress={hide}>Okay</ButtonGradient>}>
          <SectionHeading>Tips of entering your address</SectionHeading>
          <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
            {tips.join('\n\n')}
          </Text>
        </PopUpCard>
      </View>
    </Modal>
  );
}

/** Finds a place on the map by its name. */
export function SearchLocation() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const suggestions = useAppSelector((state) => state.ostra.smartMap.list_of_address);
  const [searchText, setSearchText] = useState('');
  const [isTipShown, setTipShown] = useState(false);
  const showMap = () => navigate('SearchAddress', { searchText });

  function search(text: string) {
    setSearchText(text);
    void dispatch(getAddressList(text));
  }

  async function pick(text: string) {
    logEvent('QX22');
    await dispatch(getGeocodeByAddress(text));
    if (navigation.isFocused()) showMap();
  }

  return (
    <Container>
      <Header isSolid isClose onPress={showMap} />
      <PlaceSearchField placeholder="Search your location ..." value={searchText} onChangeText={search} />
      <PageBody gap={6}>
        <SectionHeading>Results</SectionHeading>
        <Text type={{ textSize: 'Description' }}>
          Check out{' '}
          <Link isUnderlined onPress={() => setTipShown(true)}>
            the tips of entering address
          </Link>
        </Text>
        {suggestions ? (
          <View>
            {suggestions.map(({ text }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two suggestions may read the same
              <PlaceRow key={place} onPress={() => pick(text)}>
                {asText(text)}
              </PlaceRow>
            ))}
          </View>
        ) : (
          <Text type={{ textSize: 'Description', textColor: 'grey' }} style={styles.nothingYet}>
            Your search result will be available here.
          </Text>
        )}
      </PageBody>
      {isTipShown && <QuickTipCard setQuickTipCardVisibility={() => setTipShown(false)} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  nothingYet: { marginTop: 40, textAlign: 'center' },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000aa' },
});
