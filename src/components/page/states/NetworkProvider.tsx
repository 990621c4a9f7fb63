import { createContext, type ReactNode, useEffect } from 'react';

import { onConnectivity } from '@/platform/connectivity';
import { setInternetStatus } from '@/store/core/network';
import { useAppDispatch, useAppSelector } from '@/store/store';

const NetworkContext = createContext({ isConnected: true });

/** Keeps the state in step with the phone's connection, and offers it to whatever is inside. */
export function NetworkProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector((state) => state.network.isConnected);

  useEffect(() => onConnectivity((isNowConnected) => dispatch(setInternetStatus(isNowConnected))), [dispatch]);

  return <NetworkContext value={{ isConnected }}>{children}</NetworkContext>;
}
