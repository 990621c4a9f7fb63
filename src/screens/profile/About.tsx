import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { SwiperImage } from '@/components/SwiperImage';

export const About = () => (
  <Container>
    <Header isSolid caption="About" />
    <SwiperImage />
  </Container>
);
