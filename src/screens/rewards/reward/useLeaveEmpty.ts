import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { goBack } from '@/routes/navigate';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** For a screen whose only way back is part of its content: without any, it closes as soon as it is in front. */
export function useLeaveEmpty(isEmpty: boolean, hasFailed: boolean): void {
  const isLeaving = useIsFocused() && isEmpty;
  useEffect(() => {
    if (!isLeaving) return;
    goBack();
    if (hasFailed) dialogBoxList('GENERIC_ERROR_DIALOG');
  }, [isLeaving, hasFailed]);
}
