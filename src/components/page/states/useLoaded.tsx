import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import type { Load } from '@/store/request';
import { useAppDispatch } from '@/store/store';

interface Loading<Value> {
  isLoading: boolean;
  value?: Value;
  retry: () => void;
}

/** Loads what only this page needs: when it opens, and again for another subject. Without one there is nothing to load. */
export function useLoaded<Value>(subject: string | undefined, load: (subject: string) => Load<Value>): Loading<Value> {
  const dispatch = useAppDispatch();
  const [tries, setTries] = useState(0);
  const [ending, setEnding] = useState<{ subject: string; tries: number; value?: Value }>();
  const start = useEffectEvent((asked: string) => dispatch(load(asked)));

  useEffect(() => {
    if (subject === undefined) return;
    let isWanted = true;
    void start(subject).then((value) => isWanted && setEnding({ subject, tries, value }));
    return () => {
      isWanted = false;
    };
  }, [subject, tries]);

  const latest = ending?.subject === subject && ending?.tries === tries ? ending : undefined;
  return { isLoading: subject !== undefined && !latest, value: latest?.value, retry: () => setTries(tries + 1) };
}

/** The spinner, then what was loaded, or else the error page. */
export function Loaded<Value>(props: Loading<Value> & { children: (value: Value) => ReactNode }) {
  const { isLoading, value, retry, children } = props;
  if (isLoading) return <LoadingActivityIndicator />;
  return value === undefined ? <CommonPage onPressCallApiAgain={retry} /> : children(value);
}
