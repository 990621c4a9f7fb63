import { Container } from '@/components/Container';
import { Text } from '@/components/Text';

/** Stands for every feature that is not available yet. */
export function ComingSoon() {
  return (
    <Container>
      <Text type={{ textSize: 'Headline' }}>Keep a lookout for it.</Text>
    </Container>
  );
}
