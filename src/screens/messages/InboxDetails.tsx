/*
 * Displays the message whose campaignId the route names and offers to delete it or to open its
 * campaign. The message is looked up in the merged inbox, so pushes, campaigns and back end
 * messages are all found the same way. It is then held in local state, which lets the page survive
 * the removal of the message from the store.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Link } from '@/components/base/inlineText';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { messagePicture } from '@/config/look/messagePictures';
import { openWebPage } from '@/platform/openAddress';
import { goBack, useParams } from '@/routes/navigate';
import { openCampaign } from '@/store/messages/inAppCampaigns';
import { type InboxMessage, inboxMessages } from '@/store/messages/inbox';
import { deleteMessage } from '@/store/messages/inbox.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { splitLinks } from '@/utils/documents/links';

export function InboxDetails() {
  const dispatch = useAppDispatch();
  // The empty object stands in for absent parameters; the lookup then runs with an undefined id.
  const { campaignId } = useParams('InboxDetails') ?? {};
  const found = useAppSelector((state) => inboxMessages(state).find((message) => message.campaignId === campaignId));
  // What the customer reads stays on the screen, also while it is being deleted.
  const [message] = useState(found);
  const campaign = message?.additionalData;

  // Takes the message as an argument, so the dialog's callback works with a value known to exist
  // and needs no check of its own.
  const confirmDeletion = (opened: InboxMessage) =>
    dialogBoxList('DELETE_NOTIFICATION_DETAIL', () => {
      void dispatch(deleteMessage(opened));
      // Leaves without waiting for the back end. If the deletion fails, the customer is already on
      // the list.
      goBack();
    });

  // The campaign button depends on a category: additional data without one shows no button.
  return (
    <Container>
      <Header isSolid caption="Notifications" onDelete={message && (() => confirmDeletion(message))} />
      {message ? <Message {...message} /> : <CommonPage pageType="isNoNotification" />}
      {campaign?.category && <BottomActionButton content="FIND OUT MORE" onPress={() => openCampaign(campaign)} />}
    </Container>
  );
}

function Message({ title, body, dateTime }: InboxMessage) {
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
