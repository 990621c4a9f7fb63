import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { ArrowRight } from '@/components/base/pictures/icons';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { type Consent, Consents } from '@/components/forms/Consents';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { FailedPart } from '@/components/page/states/FailedPart';
import { URL } from '@/config/backEnd/url';
import { darkBand } from '@/config/look/colors';
import { programmeTiles } from '@/config/rewards/rewards';
import { navigate } from '@/routes/navigate';
import { useMembershipQuery } from '@/screens/rewards/MembershipGate';
import { Waiting } from '@/screens/rewards/notices';
import { RewardsArtwork } from '@/screens/rewards/RewardsArtwork';
import { openPdf } from '@/store/bills/openPdf';
import { joinRewards, queryMembership } from '@/store/rewards/membership.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const TERMS = 'Terms & Conditions';

const consents: Consent[] = [
  ['I want in! I have read ', { text: TERMS, onPress: () => void openPdf(URL.drupal.rewardTnC, TERMS) }],
];

function JoinPanel() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { colors } = useTheme();
  const [given, setGiven] = useState<number[]>([]);
  const [isJoining, setIsJoining] = useState(false);
  const mayJoin = given.length > 0 && !isJoining;

  // However it ends, the rewards screen tells.
  const join = async () => {
    setIsJoining(true);
    await dispatch(joinRewards());
    setIsJoining(false);
    if (navigation.isFocused()) navigate('RewardsScreen');
  };

  return (
    <CardView style={styles.panel}>
      <SectionHeading style={styles.centred}>Welcome to zelvo Rewards</SectionHeading>
      <Text type={{ textSize: 'Description' }} style={styles.centred}>
        {'Psst... you are eligible for zelvo Rewards points!\nOpt in now to start collecting and be rewarded!'}
      </Text>
      <Consents consents={consents} given={given} onChange={setGiven} size={10} />
      <Button
        disabled={!mayJoin}
        onPress={() => void join()}
        style={[styles.button, { backgroundColor: mayJoin ? colors.color3 : colors.color2 }]}
      >
        JOIN US NOW
      </Button>
    </CardView>
  );
}

/** Offers to join, but not before it is known that the customer is no member. */
function Joining() {
  const dispatch = useAppDispatch();
  const isWaiting = useMembershipQuery();
  const { token } = useAppSelector((state) => state.persist.profile);
  const {
    tallixMembershipStatus: status,
    tallixMembershipUrl,
    isTallixError,
  } = useAppSelector((state) => state.rewards.rewards);
  if (isWaiting && !status) return <Waiting height={120} />;
  if (token && isTallixError) return <FailedPart onRetry={() => void dispatch(queryMembership())} />;
  return tallixMembershipUrl === null && <JoinPanel />;
}

const Document = ({ glyph, caption, address }: { glyph: GlyphName; caption: string; address: string }) => (
  <Touchable role="link" aria-label={caption} onPress={() => void openPdf(address, caption)} style={styles.document}>
    <Glyph name={glyph} size={22} color="white" />
    <Text type={{ textSize: 'Description2', textColor: 'white' }} style={{ flex: 1 }}>
      {caption}
    </Text>
    <ArrowRight size={22} />
  </Touchable>
);

/** What the programme is, for members and for those who may become one. */
export function RewardDetails() {
  return (
    <Container>
      <Header caption="zelvo Rewards" isSolid />
      <ScrollView isTheme>
        <RewardsArtwork style={{ height: 200 }}>
          <Text aria-hidden isPrimaryBrand type={{ textSize: 'BigTitle', textColor: 'white' }}>
            {'zelvo\nRewards'}
          </Text>
        </RewardsArtwork>
        <View style={styles.part}>
          <SectionHeading>Orbel Rewards is now zelvo Rewards.</SectionHeading>
          <Text type={{ textSize: 'Description2', textColor: 'darkGrey' }} style={styles.prose}>
            Make your cash count by earning zelvo Rewards point for every Ringgit you spend! Use your points to redeem
            awesome deals or donate them to zelvo's NGO partners!
          </Text>
        </View>
        <Joining />
        <View type="type1" style={styles.part}>
          <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.centred}>
            Simply pay your bills on time and get one point for every Ringgit spent to redeem exciting gifts.
          </Text>
          <View style={styles.tiles}>
            {programmeTiles.map(({ glyph, text }) => (
              <View key={text} style={styles.tile}>
                <GlyphDisc name={glyph} size={80} />
                <Text type={{ textSize: 'Description2', textColor: 'darkGrey' }} style={styles.centred}>
                  {text}
                </Text>
              </View>
            ))}
          </View>
        </View>
        <View style={styles.band}>
          <Document
            glyph="ionic:help-circle-outline"
            caption="Frequently Asked Questions"
            address={URL.drupal.rewardsFaq}
          />
          <Document glyph="ionic:document-text-outline" caption={TERMS} address={URL.drupal.rewardTnC} />
        </View>
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  part: { gap: 8, padding: 20 },
  prose: { lineHeight: 19 },
  centred: { textAlign: 'center' },
  panel: { gap: 10, marginHorizontal: 15, marginBottom: 20, padding: 20 },
  button: { height: 45, margin: 0 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tile: { width: '50%', alignItems: 'center', gap: 10, padding: 10 },
  band: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 24, backgroundColor: darkBand.bgColor },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 0.5,
    borderBottomColor: '#FFFFFF4D',
  },
});
