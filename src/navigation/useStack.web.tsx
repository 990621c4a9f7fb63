import { type ComponentType, useEffect, useState } from 'react';

/** The screens are a script of their own, which a browser fetches while the splash shows. */
export function useStack(): ComponentType | undefined {
  const [loaded, setLoaded] = useState<{ Stack?: ComponentType; failure?: unknown }>({});
  useEffect(() => void import('@/navigation/Stack').then(setLoaded, (failure) => setLoaded({ failure })), []);
  // The page for faults lets the customer try again.
  if (loaded.failure) throw loaded.failure;
  return loaded.Stack;
}
