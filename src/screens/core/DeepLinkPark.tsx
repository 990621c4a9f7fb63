import { View } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goHome } from '@/routes/navigate';

/** Where a link ends that names no screen of the app. */
export function DeepLinkPark() {
  return (
    <Container>
      <Header caption="Screen Not Found" isSolid hideIcon />
      <PageBody isCentred>
        <AnimatableView animation="fadeIn">
          <Illustration name="ionic:compass-outline" />
        </AnimatableView>
        <Text role="heading" type={{ textSize: 'Headline' }} isBold>
          Took a wrong turn?
        </Text>
        <Intro isCentred>It's OK we've got you covered. Back to home and check out other features from myzelvo</Intro>
        <View style={{ width: '80%' }}>
          <ButtonGradient onPress={goHome}>Back to Home</ButtonGradient>
        </View>
      </PageBody>
    </Container>
  );
}
