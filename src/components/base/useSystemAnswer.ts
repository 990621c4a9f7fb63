import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** What the system says of something that is changed outside the app: asked at first, and again at each return. */
export function useSystemAnswer(ask: () => Promise<boolean>): boolean {
  const [answer, setAnswer] = useState(false);

  useEffect(() => {
    const read = () => void ask().then(setAnswer, () => undefined);
    read();
    const returns = AppState.addEventListener('change', (state) => state === 'active' && read());
    return () => returns.remove();
  }, [ask]);

  return answer;
}
