import { View } from 'react-native';
import { HtmlText } from '@/components/base/HtmlText';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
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
        <Text role="heading" isBold type={{ textSize: 'SubHeadline' }} style={{ lineHeight: 22 }}>
          {title}
        </Text>
        <HtmlText>{html}</HtmlText>
      </PageBody>
      <View style={{ gap: 4, padding: 15, borderTopWidth: 0.5, borderTopColor: colors.horizontalLineColor }}>
        <Text type={{ textSize: 'SmallDescription' }} style={{ textAlign: 'center' }}>
          Still need help?
        </Text>
        <ButtonGradient onPress={() => void inAppBrowserService.open(environment.chatbotURL)}>
          Chat with Tavra
        </ButtonGradient>
      </View>
    </Container>
  );
}
