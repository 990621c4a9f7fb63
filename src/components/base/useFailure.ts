import { useEffect, useState } from 'react';

import { onReturn } from '@/store/ui/onReturn';

/**
 * Whether what lies at an address could not be had, and how to say so. It is tried again once the app is back in front or
 * in a network: sooner, one that does not exist would be asked for without end.
 */
export function useFailure(address: string | undefined) {
  const [failed, setFailed] = useState<string>();
  const hasFailed = address !== undefined && failed === address;
  // Long lists are full of pictures: only one that is missing listens.
  useEffect(() => (hasFailed ? onReturn(() => setFailed(undefined)) : undefined), [hasFailed]);
  return { hasFailed, fail: () => setFailed(address), tryAgain: () => setFailed(undefined) };
}
