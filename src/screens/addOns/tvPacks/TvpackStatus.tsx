import { Value } from '@/components/base/LabelValue';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { OrderItem } from '@/components/page/RequestSubmitted';
import { CommonPage } from '@/components/page/states/CommonPage';
import { BackToHome } from '@/screens/addOns/BackToHome';
import { OrderReceived } from '@/screens/addOns/OrderReceived';
import type { TvPackItem } from '@/services/types/addOns';
import { openChatbot } from '@/store/identity/profile.links';
import { useAppSelector } from '@/store/store';
import { showRinggit } from '@/utils/price';

const MonthlyFee = ({ pack }: { pack: TvPackItem }) => (
  <>
    <Value>{showRinggit(pack.monthlyCommitment)}</Value>
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
      {`Will be charged to your monthly bill for the next ${pack.contractTerm} months.`}
    </Text>
  </>
);

/** Tells by which number the order of a TV pack is known. */
export function TvpackStatus() {
  const { ordered, createOrderResponse: order } = useAppSelector((state) => state.tvPacks);
  return (
    <Container>
      <Header isSolid isBorderless hideIcon caption="Order Completed" />
      {ordered && order ? (
        <OrderReceived>
          <OrderItem
            label="Order Number"
            refId={order.OrderNo}
            items={[
              { label: 'Your Order', value: ordered.pack.displayName },
              { label: 'IPTV ID', value: order.IptvId },
              { label: 'Monthly Fee', value: <MonthlyFee {...ordered} /> },
            ]}
          />
          <TextLink onPress={() => void openChatbot()}>Chat with us</TextLink>
        </OrderReceived>
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
      <BackToHome />
    </Container>
  );
}
