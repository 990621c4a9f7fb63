import { useEffect, useRef, useState } from 'react';

import { Text } from '@/components/base/Text';
import { outstandingAmount } from '@/store/accounts/accountUtils';
import { showRinggit } from '@/utils/price';

const COUNT_MS = 600;

interface Props {
  amount: number;
  /** Stands there at once, and only counts when it changes. */
  isStill: boolean;
}

/** An amount that counts up, in steps of its own size. */
export function CountingAmount({ amount, isStill }: Props) {
  const [shown, setShown] = useState(isStill ? amount : 0);
  const latest = useRef(shown);

  useEffect(() => {
    const start = latest.current;
    const way = amount - start;
    const step = outstandingAmount(amount);
    const steps = Math.ceil(Math.abs(way) / step);
    const begin = Date.now();
    let frame = 0;
    const count = () => {
      const taken = Math.ceil((steps * (Date.now() - begin)) / COUNT_MS);
      const isDone = taken >= steps;
      latest.current = isDone ? amount : start + Math.sign(way) * taken * step;
      setShown(latest.current);
      if (!isDone) frame = requestAnimationFrame(count);
    };
    count();
    return () => cancelAnimationFrame(frame);
  }, [amount]);

  return (
    <Text isBold type={{ textSize: 'BigHeadline' }}>
      {showRinggit(shown)}
    </Text>
  );
}
