import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { RECEIVED, WILL_NOTIFY } from '@/screens/entertainment/parts/texts';
import { backToEntertainment } from '@/screens/entertainment/parts/waysOut';

/** Where an activation address ends that was used before. */
export function TvappNetflixUsedToken() {
  useBackKey(backToEntertainment);
  return (
    <Container>
      <Header caption="Signed Up" hideIcon />
      <RequestSubmitted heading="It looks like you've already signed up." texts={[RECEIVED, WILL_NOTIFY]} />
      <BottomGradientButton title="BACK TO ENTERTAINMENT" onPress={backToEntertainment} />
    </Container>
  );
}
