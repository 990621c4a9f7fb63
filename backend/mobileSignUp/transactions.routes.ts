import { ownedBy } from '../activity/activities';
import { ok, refuse } from '../core/answers';
import type { Routes } from '../types';

/** The record that a mobile sign-up leaves. Until it is paid it is a draft among the customer's orders. */
export const transactionRoutes: Routes = {
  updateQuasorTransactionRecord({ person, operator, body }) {
    const order = ownedBy(person, operator.activities.mobileOrders).find(
      ({ reference }) => reference === body.TransactionID,
    );
    if (!order) return refuse(403, 'This is not an order of yours', 'NOT_YOURS');
    if (body.OperationType !== 'CANCEL' || body.Status !== '15') return refuse(400, 'No such operation');
    if (!order.lines.every(({ lineStage }) => lineStage === 'DRAFT' || lineStage === 'PENDING PAYMENT')) {
      return refuse(409, 'Only a draft can be cancelled');
    }
    for (const line of order.lines) {
      Object.assign(line, { lineStage: 'USER CANCELLED', lineStatus: 'You have cancelled this order.' });
    }
    return ok({ TransactionID: order.reference });
  },
};
