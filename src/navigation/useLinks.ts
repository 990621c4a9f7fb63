import { useEffect, useState } from 'react';

import { describeLink, isOwnLink, openLink } from '@/navigation/openLink';
import { navigationRef } from '@/navigation/routes';
import { getLaunchLink, onLink } from '@/platform/links';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setDeepLinkData } from '@/store/deeplink';
import { getDeepLink } from '@/store/deeplink.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** A slow network does not keep the app closed for longer. */
const LONGEST_WAIT_MS = 10_000;

const log = (link: string) => logEvent('O08', { deeplinkUri: JSON.stringify(describeLink(link)) });

/**
 * Holds a link from its arrival until its screen can open, which takes the table of links and the container. Each link
 * opens once: a container that comes back later starts at Home.
 */
export function useLinks() {
  const dispatch = useAppDispatch();
  const [link, setLink] = useState<string>();
  const [isLaunching, setIsLaunching] = useState(false);

  // Every fetch empties the table first; when it fails, the last good one still serves.
  const latest = useAppSelector((state) => state.deeplink.deepLinkConfig);
  const [table, setTable] = useState(latest);
  if (latest && latest !== table) setTable(latest);

  useEffect(() => {
    async function launch() {
      const launchLink = await getLaunchLink();
      const isLaunchedByLink = launchLink && isOwnLink(launchLink);
      if (isLaunchedByLink) {
        log(launchLink);
        setIsLaunching(true);
        setTimeout(setIsLaunching, LONGEST_WAIT_MS, false);
        await dispatch(getDeepLink());
      }
      await dispatch(getDeepLink());
      setIsLaunching(false);
      if (isLaunchedByLink) setLink(launchLink);
    }
    void launch();

    const listening = onLink((arrived) => {
      if (!isOwnLink(arrived)) return;
      dispatch(setDeepLinkData(JSON.stringify(arrived)));
      log(arrived);
      setLink(arrived);
    });
    return () => listening.remove();
  }, [dispatch]);

  function openWaitingLink() {
    if (!link || !table || !navigationRef.isReady()) return;
    setLink(undefined);
    openLink(link, table);
  }
  useEffect(openWaitingLink);

  return { isLaunching, hasTable: Boolean(table), openWaitingLink };
}
