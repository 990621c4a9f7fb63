import { useEffect, useRef, useState } from 'react';

import { Text } from '@/components/Text';
import { outstandingAmount } from '@/store/accounts/accountUtils';
import { toPriceFormat } from '@/utils/price';

const COUNT_MS = 600;

/** Whose amount has been counted: it has nothing to count when it scrolls back into view. */
const counted = new WeakSet<object>();

/** The amount of somebody or something. It counts up, in steps of its own size, when it is new. */
export function CountingAmount({ amount, of }: { amount: number; of: object }) {
  const [shown, setShown] = useState(counted.has(of) ? amount : 0);
  const latest = useRef(shown);

  useEffect(() => {
    counted.add(of);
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
  }, [amount, of]);

  return (
    <Text isBold type={{ textSize: 'BigHeadline' }}>
      RM {toPriceFormat(shown)}
    </Text>
  );
}
