import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { CardArrow } from '@/components/lists/CardArrow';
import { environment } from '@/config/backEnd/api';
import { faqs } from '@/config/support/faqs';
import { navigate } from '@/routes/navigate';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

const viewMore = () => void inAppBrowserService.open(`${environment.basePortalURL}/support/tipsandtricks`);

export const QuestionList = () => (
  <View style={{ paddingHorizontal: 7 }}>
    {faqs.map((content) => (
      <CardArrow key={content.id} isStill onPress={() => navigate('FaqDetail', { content })}>
        <Text type={{ textSize: 'Description' }} style={styles.question}>
          {content.title}
        </Text>
      </CardArrow>
    ))}
    <Touchable role="link" hitSlop={8} onPress={viewMore} style={styles.more}>
      <Text isBold type={{ textSize: 'Description', textColor: 'darkGrey' }}>
        View More
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  question: { padding: 15, lineHeight: 20 },
  more: { alignSelf: 'center', marginTop: 4, padding: 8 },
});
