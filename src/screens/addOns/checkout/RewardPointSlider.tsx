import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Close } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { PageBody } from '@/components/page/PageBody';
import { TearLineBox } from '@/components/rewards/TearLineBox';
import { POINTS_PER_UNIT } from '@/config/rewards/rewards';
import { goBack } from '@/routes/navigate';
import { setToRedeem } from '@/store/addOns/setAddon';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { thousandWithCommaFormat } from '@/utils/formatters';

const terms = [
  'I consent to Zelvo deducting my reward points in redemption for the Device Add-on Bill Rebate.',
  'I confirm that all details are accurate, and acknowledge that the rebate is reflected only in the next billing cycle.',
  'The maximum rebate for a device add-on is the device price per month or less.',
  'A rebate is allowed once per subscription.',
  'The approved rebate is reflected in the next bill from Orbel, which shows the adjustment of the outstanding amount of the account.',
  'No cancellation is allowed once the redemption is made.',
];

interface Props {
  points: number;
  most: number;
  onChange: (points: number) => void;
}

function PointSlider({ points, most, onChange }: Props) {
  const { iconColor } = useTheme();
  // The slider keeps its own position: one that is handed back to it lags behind the finger.
  const [start] = useState(points);
  return (
    <TearLineBox>
      <Text isBold type={{ textSize: 'Description2', textColor: 'grey' }}>
        BILL REBATE
      </Text>
      <Text isBold aria-live="polite" type={{ textColor: 'blue' }} style={{ fontSize: 32 }}>
        {`RM ${(points / POINTS_PER_UNIT).toFixed(2)}`}
      </Text>
      <Slider
        accessibilityLabel="Points to redeem"
        value={start}
        minimumValue={0}
        // It divides by its range, which therefore can't be empty.
        maximumValue={most || POINTS_PER_UNIT}
        disabled={most === 0}
        step={POINTS_PER_UNIT}
        thumbTintColor={iconColor}
        minimumTrackTintColor={iconColor}
        maximumTrackTintColor={iconColor}
        onValueChange={onChange}
        onSlidingComplete={onChange}
        style={{ alignSelf: 'stretch', height: 40 }}
      />
      <Row style={{ alignSelf: 'stretch' }}>
        <Text isBold type={{ textSize: 'Description' }} style={{ flex: 1 }}>
          0
        </Text>
        <Text type={{ textSize: 'Description' }}>Eligible Points</Text>
        <Text isBold type={{ textSize: 'Description' }} style={{ flex: 1, textAlign: 'right' }}>
          {thousandWithCommaFormat(most)}
        </Text>
      </Row>
    </TearLineBox>
  );
}

/** Lowers the number of points that pay for a part of an add-on. */
export function RewardPointSlider() {
  const dispatch = useAppDispatch();
  const { accent, tint, rule, colors } = useTheme();
  const { redeemable = 0, toRedeem = 0 } = useAppSelector((state) => state.addon.setAddon);
  const [points, setPoints] = useState(toRedeem);

  function confirm() {
    // Less than a ringgit can't be redeemed.
    dispatch(setToRedeem(points || POINTS_PER_UNIT));
    goBack();
  }

  return (
    <Container backgroundColor={colors.backgroundColor1}>
      <View style={[styles.banner, { backgroundColor: tint }]}>
        <Illustration name="ionic:gift-outline" size={140} />
        <View style={styles.close}>
          <Close />
        </View>
      </View>
      <View style={[styles.pill, { backgroundColor: accent }]}>
        <Text isBold type={{ textSize: 'Description', textColor: 'white' }}>
          As low as 100 Points
        </Text>
      </View>
      <PageBody gap={12}>
        <ContentTitle text="Device Add-on  Bill Rebate" description="Adjust the eligible amount you want to rebate" />
        <PointSlider points={points} most={redeemable} onChange={setPoints} />
        <View style={[rule, { paddingVertical: 8 }]}>
          <SectionHeading>Redeem Details</SectionHeading>
        </View>
        {terms.map((term, place) => (
          <View key={term} style={{ flexDirection: 'row', gap: 8 }}>
            <Text style={styles.term}>{`${place + 1}.`}</Text>
            <Text style={[styles.term, { flex: 1 }]}>{term}</Text>
          </View>
        ))}
      </PageBody>
      <BottomActionButton content="CONFIRM" onPress={confirm} />
    </Container>
  );
}

const PILL = 34;

const styles = StyleSheet.create({
  banner: { height: '30%', alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: 15, left: 15 },
  pill: {
    alignSelf: 'center',
    marginTop: -PILL / 2,
    minHeight: PILL,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: PILL / 2,
  },
  term: { fontSize: 12, lineHeight: 17 },
});
