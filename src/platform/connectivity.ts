import NetInfo from '@react-native-community/netinfo';

// Whether the phone is in a network is all that the app asks. The probe behind it, to a host outside, stays off.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Calls back with the connection as it is, then with every change. What the phone can't tell counts as connected. */
export const onConnectivity = (handle: (isConnected: boolean) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => handle(isConnected !== false));
