import { useEffectEvent, useLayoutEffect } from 'react';

import { hasFields } from '@/services/answers';
import type { ActivityRecord } from '@/services/types/activity';
import { noDeviceOrder } from '@/store/activity/opened';
import { getOrderStatus } from '@/store/activity/orders.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * The smart-device order that is open, loaded unless the state holds it. While it loads and after a failure the state
 * may still hold another order: then there is none.
 */
export function useDeviceOrder() {
  const dispatch = useAppDispatch();
  const entry = useAppSelector((state) => state.activities.selectedActivityRequest);
  const { isLoading, hasError, ...held } = useAppSelector((state) => state.activities.orderDetails);
  const order = isLoading || hasError ? noDeviceOrder : held;
  const isHeld = hasFields(order.deviceDetail);

  const loadUnlessHeld = useEffectEvent((opened: ActivityRecord) => {
    if (!isHeld || order.orderDeliveryDetail.crmOrderId !== opened.refNum) void dispatch(getOrderStatus(opened));
  });
  // Before the screen shows, so that another order is not seen for a moment either.
  useLayoutEffect(() => {
    if (entry) loadUnlessHeld(entry);
  }, [entry]);

  const reload = () => entry && void dispatch(getOrderStatus(entry));
  return { ...order, entry, isHeld, isLoading, hasError, reload };
}
