import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Fragment, type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react';

import { hasSameSelection, selectionRestored } from '@/store/accounts/selection';
import { getStore, stateNow } from '@/store/getStore';
import { isStillFor } from '@/store/request';
import type { RootState } from '@/store/store';

interface Opened {
  /** The last state in which the account and the service of this screen were the open ones. */
  state: RootState;
  beginAnew: () => void;
}

/** The screens of the stack, by the keys of their routes. */
const opened = new Map<string | undefined, Opened>();

const waysBack = ['GO_BACK', 'POP', 'POP_TO'];

/**
 * Requests are for the open account and service, and a link or a message may open others over a screen. Whoever goes back
 * finds their own again, before the screen is drawn. One that is opened again for others begins anew.
 */
export function KeepsSelection({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const [run, setRun] = useState(0);

  const leave = useEffectEvent((action: string) => {
    const { routes } = navigation.getState();
    const beneath = opened.get(routes[routes.findIndex((route) => route.key === key) - 1]?.key);
    const now = stateNow();
    if (!beneath || hasSameSelection(beneath.state, now)) return;
    if (waysBack.includes(action) && isStillFor(beneath.state, now)) {
      getStore().dispatch(selectionRestored(beneath.state));
    } else beneath.beginAnew();
  });

  useLayoutEffect(() => {
    const own: Opened = {
      state: stateNow(),
      beginAnew() {
        own.state = stateNow();
        setRun((latest) => latest + 1);
      },
    };
    opened.set(key, own);
    const stopFollowing = getStore().subscribe(() => {
      const now = stateNow();
      // What is chosen on a screen is meant for it.
      if (navigation.isFocused() || hasSameSelection(own.state, now)) own.state = now;
    });
    const stopListening = navigation.addListener('beforeRemove', ({ data }) => leave(data.action.type));
    return () => {
      stopFollowing();
      stopListening();
      opened.delete(key);
    };
  }, [key, navigation]);

  return <Fragment key={run}>{children}</Fragment>;
}
