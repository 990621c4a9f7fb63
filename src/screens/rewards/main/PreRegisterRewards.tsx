import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Illustration } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { type Consent, Consents } from '@/components/forms/Consents';
import { CardView } from '@/components/lists/CardView';
import { PageBody } from '@/components/page/PageBody';
import { URL } from '@/config/backEnd/url';
import { joinRewards } from '@/store/rewards/membership.requests';
import { useAppDispatch } from '@/store/store';

const consents: Consent[] = [
  [
    'I have read ',
    { text: 'Terms & Conditions', uri: URL.drupal.rewardsJoinTnC, caption: 'Terms & Conditions of zelvo' },
  ],
  ['I want to be part of Zelvo Rewards Members'],
];

/** For a customer who may join and has not yet. */
export function PreRegisterRewards() {
  const dispatch = useAppDispatch();
  const [given, setGiven] = useState<number[]>([]);
  const mayJoin = given.length === consents.length;
  return (
    <PageBody>
      <CardView style={styles.card}>
        <View style={styles.head}>
          <Illustration name="ionic:gift-outline" size={120} />
          <Text
            role="heading"
            isPrimaryBrand
            type={{ textSize: 'Headline', textColor: 'userTypeColor' }}
            style={styles.centred}
          >
            JOIN ZELVO REWARDS
          </Text>
          <Text isBold type={{ textSize: 'SubHeadline2' }} style={styles.centred}>
            You are a step away to becoming a Zelvo Rewards member
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }} style={styles.centred}>
            Please select the check box below to proceed
          </Text>
        </View>
        <View>
          <Consents consents={consents} given={given} onChange={setGiven} size={16} isBold />
        </View>
        <Button
          type={mayJoin ? 'Solid' : 'Disabled'}
          disabled={!mayJoin}
          onPress={() => void dispatch(joinRewards())}
          style={styles.button}
        >
          JOIN ZELVO REWARDS
        </Button>
      </CardView>
    </PageBody>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 20 },
  head: { alignItems: 'center', gap: 12 },
  centred: { textAlign: 'center' },
  button: { height: 45, margin: 0, paddingHorizontal: 10 },
});
