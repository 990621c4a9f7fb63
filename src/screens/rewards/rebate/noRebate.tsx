import { Link } from '@/components/base/inlineText';
import { Intro } from '@/components/base/separators';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { URL } from '@/config/backEnd/url';
import { openAddress } from '@/platform/openAddress';
import { goHome } from '@/routes/navigate';
import { RebatePage } from '@/screens/rewards/rebate/RebatePage';

export const NothingToClaim = ({ onHome }: { onHome: () => void }) => (
  <RebatePage
    title="No rebate available"
    text="There is no amount eligible to be claimed"
    button={{ title: 'Back to Home', onPress: onHome }}
  >
    <Intro>
      Click{' '}
      <Link onPress={() => void openAddress(URL.drupal.homeBroadbandTnC)} style={{ textDecorationLine: 'underline' }}>
        here
      </Link>{' '}
      to know more
    </Intro>
  </RebatePage>
);

export const noRebate = () => (
  <Container>
    <Header />
    <NothingToClaim onHome={goHome} />
  </Container>
);
