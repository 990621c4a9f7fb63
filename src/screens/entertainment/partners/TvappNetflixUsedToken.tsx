import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { RequestSubmitted } from '@/components/page/RequestSubmitted';
import { replaceScreen } from '@/routes/navigate';
import { RECEIVED, WILL_NOTIFY } from '@/screens/entertainment/parts/texts';

/** Where an activation address ends that was used before. */
export const TvappNetflixUsedToken = () => (
  <Container>
    <Header caption="Signed Up" hideIcon />
    <RequestSubmitted heading="It looks like you've already signed up." texts={[RECEIVED, WILL_NOTIFY]} />
    <BottomGradientButton title="BACK TO ENTERTAINMENT" onPress={() => replaceScreen('MainEntertainment')} />
  </Container>
);
