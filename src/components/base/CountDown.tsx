import { useEffect, useRef, useState } from 'react';

import { Text } from '@/components/base/Text';
import { twoDigits } from '@/utils/formatters';

/** The whole seconds that are left. It keeps to the clock, so time in the background counts too. */
export function useCountDown(seconds: number, onFinish?: () => void): number {
  const [left, setLeft] = useState(seconds);
  const finish = useRef(onFinish);
  finish.current = onFinish;

  useEffect(() => {
    const end = Date.now() + seconds * 1000;
    const timer = setInterval(() => {
      const now = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      setLeft(now);
      if (now > 0) return;
      clearInterval(timer);
      finish.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds]);

  return left;
}

interface Props {
  seconds: number;
  onFinish?: () => void;
}

/** Minutes and seconds on their way to zero. */
export function CountDown({ seconds, onFinish }: Props) {
  const left = useCountDown(seconds, onFinish);
  return (
    <Text role="timer" type={{ textSize: 'Description2', textColor: 'grey' }}>
      {twoDigits(Math.floor(left / 60))}:{twoDigits(left % 60)}
    </Text>
  );
}
