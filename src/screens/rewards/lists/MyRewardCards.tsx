import { AnimatableView } from '@/components/base/AnimatableView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { productionTallixURL } from '@/config/backEnd/api';
import { RewardList } from '@/screens/rewards/lists/RewardList';
import { useVouchers } from '@/screens/rewards/lists/useVouchers';
import { MembershipGate } from '@/screens/rewards/MembershipGate';
import { NoRewards, Waiting } from '@/screens/rewards/notices';
import { RewardCard } from '@/screens/rewards/RewardCard';
import { openVoucher } from '@/store/rewards/openReward';
import { getMyRewards } from '@/store/rewards/vouchers.requests';
import { useAppSelector } from '@/store/store';
import { platformImage } from '@/utils/products/rewards';

/** So many cards enter one after the other. Further ones are drawn when a scroll nears them, and must be there at once. */
const ENTERING = 10;

function Cards() {
  const { isLoading, ...vouchers } = useVouchers(getMyRewards);
  const hasError = useAppSelector((state) => state.rewards.rewards.hasError);
  return (
    <RewardList
      {...vouchers}
      caption="My Rewards"
      instead={
        isLoading ? (
          <Waiting height={300} />
        ) : hasError ? (
          <CommonPage onPressCallApiAgain={vouchers.onRefresh} />
        ) : (
          <NoRewards />
        )
      }
      renderCard={(item, place) => (
        <AnimatableView
          animation="slideUp"
          {...(place < ENTERING ? { duration: 700, delay: 200 * place } : { duration: 0 })}
        >
          <RewardCard
            item={item}
            height={240}
            picture={{ address: platformImage(item.image, productionTallixURL) }}
            label="More Info"
            onPress={() => openVoucher(item)}
          />
        </AnimatableView>
      )}
    />
  );
}

/** The older page of vouchers, which links still lead to. They can only be looked at. */
export const MyRewardCards = () => (
  <Container>
    <Header caption="My Rewards" isSolid isBorderless />
    <MembershipGate>
      <Cards />
    </MembershipGate>
  </Container>
);
