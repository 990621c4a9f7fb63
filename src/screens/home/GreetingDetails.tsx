import { StyleSheet, View } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Close } from '@/components/base/pictures/icons';
import { Overlay } from '@/components/overlays/Overlay';
import { ScrollView } from '@/components/page/ScrollView';
import { openWebPage } from '@/platform/openAddress';
import { Banner, PictureBanner } from '@/screens/home/Banner';
import type { GreetingItem } from '@/services/types/home';

export const WELCOME = 'Welcome to DoDirad! Manage your Zelvo account at your fingertip';

/** What a message is about. Greetings need no tag. */
function tagOf(category: string | undefined) {
  if (!category || category === 'DEFAULT' || category === 'GREETINGS') return undefined;
  return { text: category, color: category === 'BILLING' ? '#143e8c' : '#5555558C' };
}

interface Props {
  item: GreetingItem;
  isPicture: boolean;
  tag?: string;
  onViewMore?: () => void;
}

/** One message: a picture, or a text on a ground of our own. */
export function Greeting({ item: { imageUrl, personalizedMessage }, isPicture, tag, onViewMore }: Props) {
  const message = personalizedMessage || WELCOME;
  return isPicture && imageUrl ? (
    <PictureBanner key={imageUrl} picture={imageUrl} message={message} onViewMore={onViewMore} />
  ) : (
    <Banner message={message} tag={tagOf(tag)} onViewMore={onViewMore} />
  );
}

/** Many messages lead nowhere: they say "DEFAULT", "null" or the like in place of an address. */
const leadsSomewhere = (path: GreetingItem['lovPath']): path is string => /^https?:/i.test(path ?? '');

/** All messages for the customer, over Home. */
export const GreetingDetails = ({ messages, onClose }: { messages: GreetingItem[]; onClose: () => void }) => (
  <Overlay label="Messages for you">
    <AnimatableView animation="fadeIn" duration={300} style={styles.sheet}>
      <View style={{ alignSelf: 'flex-end' }}>
        <Close onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={{ gap: 12 }}>
        {messages.map((item, place) => {
          const { lovPath } = item;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: messages have no names
            <View key={place} style={styles.message}>
              <Greeting
                item={item}
                isPicture={item.type !== 'COPYTEXT'}
                tag={item.category?.toUpperCase()}
                onViewMore={leadsSomewhere(lovPath) ? () => void openWebPage(lovPath) : undefined}
              />
            </View>
          );
        })}
      </ScrollView>
    </AnimatableView>
  </Overlay>
);

const styles = StyleSheet.create({
  sheet: { width: '100%', maxHeight: '85%', gap: 12, paddingHorizontal: 15 },
  message: { borderRadius: 12, overflow: 'hidden' },
});
