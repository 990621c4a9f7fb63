import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebsiteTip } from '@/components/accounts/WebsiteTip';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { PillButton } from '@/components/buttons/PillButton';
import { TextLink } from '@/components/buttons/TextLink';
import { PageBody } from '@/components/page/PageBody';
import { pageElements } from '@/components/page/states/commonPageElements';
import { commonPages } from '@/config/commonPages';
import { pagePictures } from '@/config/look/assets';
import { openChatbot } from '@/store/identity/profile.links';

const { title, body } = commonPages.error;

/** With a tip, the link is that to the chat. */
const kinds = {
  general: { title, body, button: 'TRY AGAIN', tip: undefined },
  permission: {
    title: 'Unable to proceed, \ndevice location is disabled',
    body: 'Please allow permission for myzelvo \nto access device location in Settings.',
    button: 'Go To Settings',
    tip: 'For further assistance, please connect to us via',
  },
  geocode: {
    title,
    body: 'Application experienced some issues',
    button: 'TRY AGAIN',
    tip: 'Tips: Contact our support for assistance',
  },
};

interface Props {
  message?: keyof typeof kinds;
  /** What its button does. */
  method: () => void;
}

/** What keeps the coverage from being checked. Unlike the common page, it says the same to guests. */
export function ErrorPage({ message = 'general', method }: Props) {
  const { title, body, button, tip } = kinds[message];
  const Diagnostics = pageElements.diagnostics;
  return (
    <PageBody>
      <View style={styles.page}>
        <Illustration name={pagePictures.page_error} />
        <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
          {title}
        </Text>
        <Grey>{body}</Grey>
        <PillButton buttonText={button} onPress={method} />
        {tip ? (
          <View>
            <Grey>{tip}</Grey>
            <TextLink onPress={() => void openChatbot()}>Livechat</TextLink>
          </View>
        ) : (
          <>
            <WebsiteTip />
            <Diagnostics />
          </>
        )}
      </View>
    </PageBody>
  );
}

const Grey = ({ children }: { children: ReactNode }) => (
  <Text type={{ textSize: 'Heading', textColor: 'grey' }} style={styles.centred}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, paddingTop: 30 },
  centred: { textAlign: 'center' },
});
