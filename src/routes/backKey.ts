import { useIsFocused, useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';
import { BackHandler, Platform } from 'react-native';

import { goBack } from '@/routes/navigate';

type OnBack = () => unknown;

// Who has asked for the way back. What lies over the screens goes before them, and a later one before an earlier one.
const screens = new Set<OnBack>();
const overlays = new Set<OnBack>();

/** Screens from which nothing leads back, in front or not: what they have sent has no answer yet. */
const held = new Set<string>();

export const isBackHeld = () => held.size > 0;

/** What happens in place of going back, if anything has asked for that. */
export const backTaker = (): OnBack | undefined => [...screens, ...overlays].at(-1);

/** Goes back as the phone's key does. */
export const pressBack = () => void (backTaker() ?? goBack)();

function useTaker(takers: Set<OnBack>, onBack: OnBack, isOn: boolean): void {
  const latest = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOn) return;
    const taker = () => latest();
    takers.add(taker);
    return () => void takers.delete(taker);
  }, [takers, isOn]);
}

/**
 * While its screen is in front, Android's key, the swipe of iOS and the browser's button do not go back: they call
 * `onBack`, or do nothing. So does the arrow of a header without an `onPress`. The app's own `goBack`, `navigate` and
 * `resetStack` leave the screen as ever. Where nothing leads back, links wait too, unless `doLinksWait` says otherwise.
 *
 *   useBackKey();                   // held
 *   useBackKey(askToCancel);        // taken over
 *   useBackKey(undefined, isSending);
 */
export function useBackKey(onBack?: OnBack, isOn = true, { doLinksWait = !onBack } = {}): void {
  const id = useId();
  const { key } = useRoute();
  const navigation = useNavigation();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const isTaken = useIsFocused() && isOn;
  const isHeld = isOn && doLinksWait;
  useTaker(screens, () => onBack?.(), isTaken);

  useEffect(() => {
    if (!isHeld) return;
    held.add(id);
    return () => void held.delete(id);
  }, [isHeld, id]);

  useEffect(() => {
    if (!isTaken || Platform.OS !== 'android') return;
    const listening = BackHandler.addEventListener('hardwareBackPress', () => {
      backTaker()?.();
      return true;
    });
    return () => listening.remove();
  }, [isTaken]);

  // iOS undoes the swipe on a screen that is marked, and asks for a "POP" instead, which nothing else in the app sends.
  // The library's `usePreventRemove` would also hold the screen against the app itself.
  useEffect(() => {
    if (!isTaken || Platform.OS !== 'ios') return;
    const mark = (isMarked: boolean) => {
      setPreventRemove(id, key, isMarked);
      notifyPreventRemove();
    };
    mark(true);
    const stop = navigation.addListener('beforeRemove', (leaving) => {
      if (leaving.data.action.type !== 'POP' || leaving.defaultPrevented) return;
      leaving.preventDefault();
      backTaker()?.();
    });
    return () => {
      stop();
      mark(false);
    };
  }, [isTaken, id, key, navigation, setPreventRemove, notifyPreventRemove]);
}

/** For what lies over the screens. On a phone it gets key and touches by itself; the browser's button has to be told. */
export const useBackKeyOfOverlay = (onBack: OnBack) => useTaker(overlays, onBack, true);
