import { useEffect, useState } from 'react';

import { describeLink, isOwnLink, openLink } from '@/navigation/openLink';
import { getLaunchLink, onLink } from '@/platform/links';
import { navigationRef } from '@/routes/navigate';
import { isSignInAnswer } from '@/services/appAuth';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type LinkingTable, setDeepLinkData } from '@/store/core/deeplink';
import { getDeepLink } from '@/store/core/deeplink.requests';
import { stateNow } from '@/store/getStore';
import { resumeSignIn } from '@/store/identity/profile.signIn';
import { useAppDispatch } from '@/store/store';

/** A slow network does not keep the app closed for longer. */
const LONGEST_WAIT_MS = 10_000;

const log = (link: string) => logEvent('O08', { deeplinkUri: JSON.stringify(describeLink(link)) });

/**
 * Holds a link from its arrival until its screen can open, which takes the table of links and the container. Each link
 * opens once: a container that comes back later starts at Home. The answer to a sign-in waits for the container too: that
 * may lead on to a screen.
 */
export function useLinks() {
  const dispatch = useAppDispatch();
  const [link, setLink] = useState<string>();
  const [isLaunching, setIsLaunching] = useState(false);

  // The last good one: every fetch empties the table of the state first, and may fail then.
  const [table, setTable] = useState<LinkingTable>();

  useEffect(() => {
    async function fetchTable() {
      await dispatch(getDeepLink());
      const { deepLinkConfig } = stateNow().deeplink;
      if (deepLinkConfig) setTable(deepLinkConfig);
    }

    async function launch() {
      const launchLink = await getLaunchLink();
      if (launchLink && isSignInAnswer(launchLink)) setLink(launchLink);
      if (!launchLink || !isOwnLink(launchLink)) return fetchTable();

      log(launchLink);
      setIsLaunching(true);
      const limit = setTimeout(setIsLaunching, LONGEST_WAIT_MS, false);
      await fetchTable();
      // The link hangs on this table: asking again makes up for a first answer that got lost.
      await fetchTable();
      clearTimeout(limit);
      setIsLaunching(false);
      setLink(launchLink);
    }
    void launch();

    const listening = onLink((arrived) => {
      if (isSignInAnswer(arrived)) setLink(arrived);
      if (!isOwnLink(arrived)) return;
      dispatch(setDeepLinkData(JSON.stringify(arrived)));
      log(arrived);
      setLink(arrived);
    });
    return () => listening.remove();
  }, [dispatch]);

  function openWaitingLink() {
    if (!link || !navigationRef.isReady()) return;
    if (isSignInAnswer(link)) void dispatch(resumeSignIn(link));
    else if (table) openLink(link, table);
    else return;
    setLink(undefined);
  }
  useEffect(openWaitingLink);

  return { isLaunching, openWaitingLink };
}
