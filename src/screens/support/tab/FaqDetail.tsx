import { View } from 'react-native';
import { HtmlText } from '@/components/base/HtmlText';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { environment } from '@/config/backEnd/api';
import { useParams } from '@/routes/navigate';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** One question with its answer. Its chat is open to guests too, and is told no name. */
export function FaqDetail() {
  const { colors } = useTheme();
  const { title, html } = useParams('FaqDetail').content;
  return (
    <Container>
      <Header isSolid caption={title} />
      <PageBody>
        <SectionHeading style={{ lineHeight: 22 }}>{title}</SectionHeading>
        <HtmlText>{html}</HtmlText>
      </PageBody>
      <View style={{ paddingTop: 12, borderTopWidth: 0.5, borderTopColor: colors.horizontalLineColor }}>
        <Text type={{ textSize: 'SmallDescription' }} style={{ textAlign: 'center' }}>
          Still need help?
        </Text>
        <BottomGradientButton
          title="Chat with Tavra"
          onPress={() => void inAppBrowserService.open(environment.chatbotURL)}
        />
      </View>
    </Container>
  );
}
