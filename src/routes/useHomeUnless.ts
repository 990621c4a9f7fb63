import { useEffect, useState } from 'react';

import { navigate } from '@/routes/navigate';

/**
 * For a screen in the middle of an order: opened without what it works on, it leads Home. Gives whether it may go on.
 * Only the opening counts, since an order is emptied while its screens still show.
 */
export function useHomeUnless(hasWhatItNeeds: boolean): boolean {
  const [mayGoOn] = useState(hasWhatItNeeds);
  useEffect(() => {
    if (!mayGoOn) navigate('Home');
  }, [mayGoOn]);
  return mayGoOn;
}
