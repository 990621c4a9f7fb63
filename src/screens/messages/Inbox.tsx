/*
 * Keeps the list in step with the store: opening the page or pulling it down reloads the inbox,
 * and a change of the app's state fetches campaign messages again. Rows come straight from the
 * selector, so deletions and pushes show without a reload. What replaces the list depends on the
 * notification setting, on the customer's account and on whether a load failed with nothing to
 * show.
 */
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useSystemAnswer } from '@/components/base/useSystemAnswer';
import { FlatlistWithLoading } from '@/components/lists/FlatlistWithLoading';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { usePageInstead, WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { areNotificationsEnabled } from '@/platform/permissions/notificationPermission';
import { closeScreens } from '@/routes/navigate';
import { MessageRow } from '@/screens/messages/MessageRow';
import { logEvent } from '@/store/analytics/firebase.requests';
import { inboxMessages } from '@/store/messages/inbox';
import { deleteAllMessages, reloadInbox } from '@/store/messages/inbox.requests';
import { getAllNotificationFromMoengage } from '@/store/messages/notificationMoe.requests';
import { openFromOutside } from '@/store/messages/openFromOutside';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The push messages of the customer and those of campaigns, in one list. */
export function Inbox() {
  const dispatch = useAppDispatch();
  const messages = useAppSelector(inboxMessages);
  const areEnabled = useSystemAnswer(areNotificationsEnabled);
  // Hides Delete all while another page takes the list's place, for example for a customer who
  // must first give an ID; stored messages they cannot see would otherwise be deletable.
  const isClosed = usePageInstead('Account') !== undefined;
  const [hasFailed, setHasFailed] = useState(false);

  // Memoised because the effect lists it as a dependency. Otherwise each render would start
  // another load and log the visit again.
  const load = useCallback(async () => {
    const outcome = await dispatch(reloadInbox());
    // Only an outcome that names a failure sets the flag; one that is merely not ok leaves the
    // page without an error.
    setHasFailed(!outcome.ok && outcome.failure !== undefined);
  }, [dispatch]);

  useEffect(() => {
    logEvent('N00');
    void load();
    // The new state is not looked at, so going to the background triggers this as well as coming
    // back. The listener is removed on unmount, or it would go on dispatching for a closed page.
    const changes = AppState.addEventListener('change', () => void dispatch(getAllNotificationFromMoengage()));
    return () => changes.remove();
  }, [dispatch, load]);

  // Deletion is dispatched from the dialog's callback, so a press on Delete all alone changes
  // nothing.
  const confirmDeletion = () =>
    dialogBoxList('CONFIRMATION_DELETE_ALL_NOTIFICATION', () => void dispatch(deleteAllMessages()));

  // Delete all needs enabled notifications, a visible list and at least one message. The error
  // likewise looks at the count: after a failed reload, messages already in the store stay on
  // screen.
  return (
    <Container>
      <Header
        isSolid
        caption="Notifications"
        // It leads to the tabs, whatever is open beneath: that may be an order.
        onPress={() => openFromOutside(closeScreens)}
        pressDeleteAll={areEnabled && !isClosed && messages.length > 0 ? confirmDeletion : undefined}
      />
      {areEnabled ? (
        <WithCommonAndError fetchApi={load} error={hasFailed && messages.length === 0} lists={messages}>
          <FlatlistWithLoading
            type="Notifications"
            data={messages}
            fetchApi={load}
            keyExtractor={({ campaignId }) => campaignId}
            renderItem={({ item }) => <MessageRow message={item} />}
          />
        </WithCommonAndError>
      ) : (
        <CommonPage pageType="isPushNotificationOff" />
      )}
    </Container>
  );
}
