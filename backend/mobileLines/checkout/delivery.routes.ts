import dayjs from 'dayjs';

import { formatDate } from '@/utils/dates';
import { ok, refuse } from '../../core/answers';
import type { Routes } from '../../types';
import { branches, isServed } from './delivery';

/** Its list of shops is always out of order. */
const FAILING_STATE = 'Labuan';

/** How a mobile order gets to its customer. */
export const deliveryRoutes: Routes = {
  retrieveQuasorDeliveryInfo: ({ body: { postcode } }) =>
    isServed(postcode)
      ? ok({ postcode, shippingCarrierId: 'ZIDI', slaDate: formatDate(dayjs().add(3, 'day')) })
      : refuse(400, 'Cannot deliver to selected address.'),

  retrieveQuasorBranchList: ({ body: { State } }) =>
    State === FAILING_STATE
      ? refuse(503, 'The shops of this state can not be listed')
      : ok({ BranchInfoList: branches.filter(({ BranchAddress }) => BranchAddress.State === State) }),
};
