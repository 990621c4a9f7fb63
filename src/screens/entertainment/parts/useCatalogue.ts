import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';

import { useAppSelector } from '@/store/store';

/** The page that asked last, and what for. All pages keep their catalogues in one list. */
let lastAsked: string | undefined;

/**
 * The catalogue of a page. It is asked for before the page is first seen, when `question` changes, and when the customer
 * comes back from the catalogue of another page; never from under another screen, whose order is made of the same list.
 */
export function useCatalogue(question: string, ask: () => Promise<unknown>) {
  const apps = useAppSelector((state) => state.tvApps.tvAppList);
  const isFocused = useIsFocused();
  const asked = `${useId()} ${question}`;
  // The flag of the state also ends with requests that the page before has left running.
  const [running, setRunning] = useState<Promise<unknown>>();

  function reload() {
    lastAsked = asked;
    const load = ask();
    setRunning(load);
    void load.then(() => setRunning((latest) => (latest === load ? undefined : latest)));
  }

  const load = useEffectEvent(reload);
  useLayoutEffect(() => {
    if (isFocused && lastAsked !== asked) load();
  }, [isFocused, asked]);

  return { apps, isLoading: running !== undefined, reload };
}

/** For a summary: the catalogue of the list that it came from. A message may open another one over it. */
export const useListedCatalogue = () => useState(useAppSelector((state) => state.tvApps.tvAppList))[0];
