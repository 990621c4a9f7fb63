import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate } from '@/routes/navigate';
import { RewardList } from '@/screens/rewards/lists/RewardList';
import { useVouchers } from '@/screens/rewards/lists/useVouchers';
import { MembershipGate } from '@/screens/rewards/MembershipGate';
import { NothingListed, Waiting } from '@/screens/rewards/notices';
import { HEIGHT, RewardCard } from '@/screens/rewards/RewardCard';
import { openVoucher } from '@/store/rewards/openReward';
import { deleteVoucher, getMyRewards, getMyVouchers, updateRewardsItem } from '@/store/rewards/vouchers.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { isPromotion, type RewardsItem } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

/** To see the code is to use the voucher, so the member is asked first. */
const revealVoucher =
  (voucher: RewardsItem): AppThunk =>
  (dispatch) =>
    dialogBoxList('CONFIRMATION_USE_VOUCHER', async () => {
      if (!(await dispatch(updateRewardsItem({ voucherFlag: 'use', redemptionId: voucher.redemptionId })))) return;
      openVoucher(voucher);
      void dispatch(getMyRewards());
    });

function VoucherCard({ item }: { item: RewardsItem }) {
  const dispatch = useAppDispatch();
  const { colors, iconColor } = useTheme();
  // Lower on narrow phones, where a wide picture would leave bands above and below it.
  const height = Math.min(HEIGHT, useWindowDimensions().width * 0.42 + 68);
  const card = { item, height, picture: { fit: 'contain' }, onPress: () => openVoucher(item) } as const;
  if (isPromotion(item)) return <RewardCard {...card} label="More Info" />;
  return (
    <View>
      {item.useDate ? (
        <RewardCard {...card} label="Used" />
      ) : (
        <RewardCard {...card} label="Use Now" onPress={() => dispatch(revealVoucher(item))} />
      )}
      <Touchable
        aria-label={`Delete Voucher ${asText(item.name)}`}
        hitSlop={8}
        onPress={() => dispatch(deleteVoucher(item))}
        style={[styles.delete, { backgroundColor: colors.cardColor }]}
      >
        <Glyph name="feather:trash-2" size={14} color={iconColor} />
        <Text isBold type={{ textSize: 'SmallDescription', textColor: 'userTypeColor' }}>
          Delete Voucher
        </Text>
      </Touchable>
    </View>
  );
}

/** The member's vouchers with the promotions that everybody has. */
export function MyRewards() {
  const { isLoading, ...vouchers } = useVouchers(getMyVouchers);
  const { myRewards, isMyRewardsUnknown } = useAppSelector((state) => state.rewards.rewards);
  const nothing = isMyRewardsUnknown ? (
    <CommonPage onPressCallApiAgain={vouchers.onRefresh} />
  ) : (
    <NothingListed>Vouchers not available</NothingListed>
  );
  return (
    <RewardList
      {...vouchers}
      renderCard={(item) => <VoucherCard item={item} />}
      caption="Vouchers"
      category={{ name: myRewards.myRewardsCategory.label, onPress: () => navigate('MyRewardsFilter') }}
      instead={isLoading ? <Waiting height={300} /> : nothing}
    />
  );
}

export const MyRewardsScreen = () => (
  <Container>
    <Header />
    <MembershipGate>
      <MyRewards />
    </MembershipGate>
  </Container>
);

const styles = StyleSheet.create({
  delete: {
    position: 'absolute',
    top: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
  },
});
