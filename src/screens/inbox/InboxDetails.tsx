/*
 * Shows one message, found in the store by the campaignId of the route, with its links made
 * pressable. Deleting asks first, then starts the request and leaves the page at once. A message
 * that carries a campaign category also gets a button that opens the campaign.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { BottomActionButton } from '@/components/BottomActionButton';
import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { Header } from '@/components/Header';
import { IllustrationBand } from '@/components/Illustration';
import { Link } from '@/components/inlineText';
import { Text } from '@/components/Text';
import { messagePicture } from '@/config/messagePictures';
import { goBack, useParams } from '@/navigation/routes';
import { openWebPage } from '@/platform/openAddress';
import { dialogBoxList } from '@/store/dialogBoxList';
import { openCampaign } from '@/store/inAppCampaigns';
import { type InboxMessage, inboxMessages } from '@/store/inbox';
import { deleteMessage } from '@/store/inbox.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { splitLinks } from '@/utils/links';

export function InboxDetails() {
  const dispatch = useAppDispatch();
  // Opened without parameters, campaignId is undefined instead of the destructuring throwing.
  const { campaignId } = useParams('InboxDetails') ?? {};
  const found = useAppSelector((state) => inboxMessages(state).find((message) => message.campaignId === campaignId));
  // What the customer reads stays on the screen, also while it is being deleted.
  const [message] = useState(found);
  const campaign = message?.additionalData;

  // The deletion is not awaited: the customer is back on the previous page while the request may
  // still run, so its outcome cannot be shown here.
  const confirmDeletion = (opened: InboxMessage) =>
    dialogBoxList('DELETE_NOTIFICATION_DETAIL', () => {
      void dispatch(deleteMessage(opened));
      goBack();
    });

  // Without a message there is no delete button either, as onDelete is then undefined.
  return (
    <Container>
      <Header isSolid caption="Notifications" onDelete={message && (() => confirmDeletion(message))} />
      {message ? <Message {...message} /> : <CommonPage pageType="isNoNotification" />}
      {campaign?.category && <BottomActionButton content="FIND OUT MORE" onPress={() => openCampaign(campaign)} />}
    </Container>
  );
}

function Message({ title, body, dateTime }: InboxMessage) {
  // The body is cut into pieces: those with an address become links, the others stay bare strings
  // inside the same Text, so the sentence flows on and can be selected as a whole.
  return (
    <ScrollView>
      <IllustrationBand name={messagePicture(title)} />
      <View style={{ padding: 20, gap: 12 }}>
        <Text selectable type={{ textSize: 'SubHeadline2' }} style={{ lineHeight: 24 }}>
          {splitLinks(body).map(({ text, address }, index) =>
            address ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never change places
              <Link key={index} onPress={() => void openWebPage(address)} style={{ color: '#1B95E0' }}>
                {text}
              </Link>
            ) : (
              text
            ),
          )}
        </Text>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Posted on {dateTime}</Text>
      </View>
    </ScrollView>
  );
}
