import { SwiperImage } from '@/components/lists/SwiperImage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';

export const About = () => (
  <Container>
    <Header isSolid caption="About" />
    <SwiperImage />
  </Container>
);
