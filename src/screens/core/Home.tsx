import { useEffect } from 'react';

import { ComingSoon } from '@/screens/core/ComingSoon';
import { checkMaintenance } from '@/store/app.dispatchers';
import { useAppDispatch } from '@/store/store';
import { getVersionCheck } from '@/store/version.requests';

export function Home() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    checkMaintenance();
    void dispatch(getVersionCheck());
  }, [dispatch]);

  return <ComingSoon />;
}
