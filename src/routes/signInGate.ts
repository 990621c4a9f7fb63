import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { navigate } from '@/routes/navigate';
import type { StackParams } from '@/routes/params';

/** Sends a guest to the sign-in, and tells whether it has. Once: whoever returns without signing in may stay. */
export function useSignInGate(params: StackParams['GetStarted'], isGuest = true): boolean {
  const [wasSent, setWasSent] = useState(false);
  const isDue = useIsFocused() && isGuest && !wasSent;
  const send = useEffectEvent(() => {
    setWasSent(true);
    navigate('GetStarted', params);
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(send, 100);
    return () => clearTimeout(timer);
  }, [isDue]);
  return wasSent;
}
