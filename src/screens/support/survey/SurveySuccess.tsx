import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';

const THANKS =
  'Thank you for taking the time to complete this survey and provide thoughtful and valuable suggestions. We are committed to using your responses to provide you worthwhile experiences.';

export function SurveySuccess() {
  // Below lies the survey with its answers, which would be sent again.
  useBackKey(goHome);
  return (
    <Container>
      <Header isSolid hideIcon caption="Thank You!" />
      <RequestSubmitted picture="ionic:heart" texts={[THANKS]} />
      <BottomActionButton content="BACK TO HOME" onPress={goHome} />
    </Container>
  );
}
