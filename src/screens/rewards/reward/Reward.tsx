import dayjs from 'dayjs';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText } from '@/components/base/HtmlText';
import { Close } from '@/components/base/pictures/icons';
import { Picture } from '@/components/base/pictures/Picture';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { PageBody } from '@/components/page/PageBody';
import { TearLineBox } from '@/components/rewards/TearLineBox';
import { useBackKey } from '@/routes/backKey';
import { goBack, openRoutes } from '@/routes/navigate';
import { CardCodeDetails } from '@/screens/rewards/reward/CardCodeDetails';
import { resetRedeemedItem } from '@/store/rewards/redemption';
import { redeemIfAble } from '@/store/rewards/redemption.requests';
import { deleteVoucher } from '@/store/rewards/vouchers.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { patterns, readDay } from '@/utils/dates';
import { htmlTagRemover } from '@/utils/formatters';
import { type CustomerBill, isPromotion, platformImage, type RewardsItem } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

interface Props {
  item: RewardsItem;
  /** Gets the rebate. */
  bill?: CustomerBill;
  viewOnly?: boolean;
}

const dayOrToday = (text: unknown) => (readDay(text) ?? dayjs()).format(patterns.date);

const Line = ({ children }: { children: string }) => (
  <Text type={{ textSize: 'Description', textColor: 'grey' }}>{children}</Text>
);

function Voucher({ item }: { item: RewardsItem }) {
  const dispatch = useAppDispatch();
  const { rule } = useTheme();
  const redeemItems = useAppSelector((state) => state.rewards.rewards.redeemItems);
  return (
    <TearLineBox>
      <CardCodeDetails item={item} redeemItems={redeemItems} />
      {!isPromotion(item) && Boolean(item.code_value) && (
        <>
          <View style={[rule, styles.rule]} />
          {Boolean(item.useDate) && <Line>Voucher has been used</Line>}
          <TextLink onPress={() => dispatch(deleteVoucher(item, goBack))}>Delete Voucher</TextLink>
        </>
      )}
    </TearLineBox>
  );
}

/** Passes by the choice of the bill, which would lead to the same rebate again. */
function leaveRedeemed(): void {
  goBack();
  if (openRoutes().at(-1) === 'SelectAccountScreen') goBack();
}

/** The page of one item: what it is, its code and its terms, and the button that redeems it. */
export function Reward({ item, bill, viewOnly }: Props) {
  const dispatch = useAppDispatch();
  const { colors, rule } = useTheme();
  const { height } = useWindowDimensions();
  const flow = item.redemption_flow;
  // A second press would spend the points again: whoever wants another one opens the item anew.
  const [isRedeemed, setIsRedeemed] = useState(false);
  const leave = isRedeemed ? leaveRedeemed : goBack;
  useBackKey(leave, isRedeemed);

  async function redeem() {
    if (await dispatch(redeemIfAble(item, bill))) setIsRedeemed(true);
  }

  // Before the first drawing: the code of an earlier redemption is not this item's.
  useLayoutEffect(() => void dispatch(resetRedeemedItem()), [dispatch]);

  return (
    <Container backgroundColor={colors.backgroundColor1}>
      <View>
        <Picture address={platformImage(item.image)} glyphSize={64} style={{ height: height * 0.3 }} />
        <View style={styles.close}>
          <Close onPress={leave} />
        </View>
      </View>
      <PageBody>
        <View style={styles.lines}>
          <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
            {asText(item.name)}
          </Text>
          <Text type={{ textSize: 'Description', textColor: 'grey' }} style={[styles.centred, { lineHeight: 20 }]}>
            {htmlTagRemover(asText(item.description))}
          </Text>
        </View>
        {Boolean(item.code_value || item.download_url) && <Voucher item={item} />}
        <View style={[styles.lines, rule, styles.details]}>
          <SectionHeading>Redeem Details</SectionHeading>
          {(flow === 'account' || flow === 'multiple') && (
            <Line>{`Redeemed on ${dayOrToday(item.redemption_created_at)}`}</Line>
          )}
          <Line>{`Valid till ${dayOrToday(item.expiry_date ?? item.end_date)}`}</Line>
        </View>
        <HtmlText style={{ fontSize: 12 }}>{item.tnc}</HtmlText>
      </PageBody>
      {!viewOnly && !isRedeemed && <BottomActionButton content="REDEEM NOW" onPress={() => void redeem()} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 15, left: 15 },
  lines: { gap: 6 },
  centred: { textAlign: 'center' },
  details: { paddingTop: 8, paddingBottom: 16 },
  rule: { alignSelf: 'stretch', marginVertical: 4 },
});
