import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { goHome } from '@/routes/navigate';

export function SurveySubmitted() {
  // Below lies the survey with its answers, which would be sent again.
  useBackKey(goHome);
  return (
    <Container>
      <RequestSubmitted
        picture="ionic:happy-outline"
        heading="Thank You!"
        texts={[
          'Thank you for taking the time to complete this survey and provide thoughtful and valuable suggestions. We are committed to using your responses to provide you worthwhile experiences.',
        ]}
      />
      <BottomGradientButton title="Back to Home" onPress={goHome} />
    </Container>
  );
}
