import { endpoints } from '@/config/endpoints';
import type { Answer } from '@/services/answers';
import type { Query } from '@/services/exchange';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';

/** Order and ticket tracking, home order progress, appointments. */
export const activityApi = {
  getActivityTracking: get('getActivityTracking'),
  getQuasorActivityTracking: (query: Query) =>
    httpService.getCustomTimeOut<Answer>(endpoints.getQuasorActivityTracking, query),
  getActivityRequestDetail: get('getActivityRequestDetail'),
  getMobileTransactionStatus: post('getMobileTransStatus'),
  getQuasorMobileTransactionStatus: post('getQuasorMobileTransStatus'),
  getHomeOrderDetail: get('getHomeOrderDetail'),
  getHomeOrderProgress: get('getHomeOrderProgress'),
  getOrbelForceAcceptanceForm: get('getOrbelForceAcceptanceForm'),
  retrieveAppointmentSlots: post('retrieveAppointmentSlots'),
  submitAppointmentDate: post('submitAppointmentDate'),
  orderCancellAppointment: post('orderCancellAppointment'),
  orderPostponeAppointment: get('orderPostponeAppointment'),
};
