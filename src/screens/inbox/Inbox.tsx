/*
 * Loads the messages when the page opens and shows them as the store merges them, so a deletion or
 * a new message reaches the list through the selector and not through local state. The one thing
 * kept here is whether the last load failed. That flag and the notification setting decide between
 * the list, an error and a hint.
 */
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { CommonPage } from '@/components/CommonPage';
import { Container } from '@/components/Container';
import { FlatlistWithLoading } from '@/components/FlatlistWithLoading';
import { Header } from '@/components/Header';
import { useSystemAnswer } from '@/components/useSystemAnswer';
import { usePageInstead, WithCommonAndError } from '@/components/WithCommonAndError';
import { closeScreens } from '@/navigation/routes';
import { areNotificationsEnabled } from '@/platform/notificationPermission';
import { MessageRow } from '@/screens/inbox/MessageRow';
import { logEvent } from '@/store/analytics/firebase.requests';
import { dialogBoxList } from '@/store/dialogBoxList';
import { inboxMessages } from '@/store/inbox';
import { deleteAllMessages, reloadInbox } from '@/store/inbox.requests';
import { getAllNotificationFromMoengage } from '@/store/persist/notificationMoe.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The push messages of the customer and those of campaigns, in one list. */
export function Inbox() {
  const dispatch = useAppDispatch();
  const messages = useAppSelector(inboxMessages);
  const areEnabled = useSystemAnswer(areNotificationsEnabled);
  // A page standing in for the list also withholds Delete all, so nobody deletes messages they
  // cannot see.
  const isClosed = usePageInstead('Account') !== undefined;
  const [hasFailed, setHasFailed] = useState(false);

  // Needs a stable identity, because the effect below depends on it: a new function at each render
  // would log, fetch and subscribe again.
  const load = useCallback(async () => {
    const outcome = await dispatch(reloadInbox());
    // A load that ended without a failure object does not count as failed, and a later success
    // clears the flag.
    setHasFailed(!outcome.ok && outcome.failure !== undefined);
  }, [dispatch]);

  useEffect(() => {
    logEvent('N00');
    void load();
    // Runs at each change of the app's state, on leaving as well as on return, and asks for the
    // campaign messages alone.
    const changes = AppState.addEventListener('change', () => void dispatch(getAllNotificationFromMoengage()));
    return () => changes.remove();
  }, [dispatch, load]);

  const confirmDeletion = () =>
    dialogBoxList('CONFIRMATION_DELETE_ALL_NOTIFICATION', () => void dispatch(deleteAllMessages()));

  // A failed load becomes an error page just when there is nothing to show: with three messages in
  // the store they stay visible, with none the error appears.
  return (
    <Container>
      <Header
        isSolid
        caption="Notifications"
        onPress={closeScreens}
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
