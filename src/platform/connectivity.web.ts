/** Calls back with the connection as it is, then with every change. */
export function onConnectivity(handle: (isConnected: boolean) => void): () => void {
  const report = () => handle(navigator.onLine);
  report();
  addEventListener('online', report);
  addEventListener('offline', report);
  return () => {
    removeEventListener('online', report);
    removeEventListener('offline', report);
  };
}
