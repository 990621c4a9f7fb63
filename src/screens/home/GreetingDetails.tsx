import { StyleSheet, View } from 'react-native';

import { Close } from '@/components/icons';
import { Overlay } from '@/components/Overlay';
import { ScrollView } from '@/components/ScrollView';
import { openWebPage } from '@/platform/openAddress';
import { Banner } from '@/screens/home/Banner';
import type { GreetingItem } from '@/services/homeTypes';

export const WELCOME = 'Welcome to DoDirad! Manage your Zelvo account at your fingertip';

/** What a message is about. Greetings say it themselves. */
export function tagOf({ category }: GreetingItem) {
  if (category === 'DEFAULT' || category === 'GREETINGS') return undefined;
  return category === 'BILLING'
    ? { text: category, color: '#143e8c' }
    : { text: category.toUpperCase(), color: '#5555558C' };
}

/** Many messages lead nowhere: then they say "DEFAULT" or "null" instead of an address. */
const isAddress = (path: GreetingItem['lovPath']): path is string => /^https?:/i.test(path ?? '');

/** All messages for the customer, over Home. */
export const GreetingDetails = ({ messages, onClose }: { messages: GreetingItem[]; onClose: () => void }) => (
  <Overlay label="Messages for you">
    <View style={styles.sheet}>
      <View style={styles.close}>
        <Close onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={{ gap: 12 }}>
        {messages.map((item, place) => {
          const { type, personalizedMessage, imageUrl, lovPath } = item;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: messages have no names
            <View key={place} style={styles.message}>
              <Banner
                message={personalizedMessage || WELCOME}
                tag={tagOf(item)}
                picture={type === 'COPYTEXT' ? undefined : imageUrl}
                onPress={isAddress(lovPath) ? () => void openWebPage(lovPath) : undefined}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  sheet: { width: '100%', maxHeight: '85%', gap: 12, paddingHorizontal: 15 },
  close: { alignSelf: 'flex-end' },
  message: { borderRadius: 12, overflow: 'hidden' },
});
