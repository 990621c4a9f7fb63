/*
 * Groups the calls that follow an order or ticket and those that move an appointment. Most are
 * built by get or post from an operation name, while the tracking list goes straight to
 * httpService. Answers come in different wrappers, and two members declare the bare body instead,
 * so a caller cannot unwrap them all alike.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import type { Answer, CapitalAnswer } from '@/services/answers';
import { httpService } from '@/services/httpService';
import { get, post } from '@/services/operation';
import type {
  ActivityQuery,
  ActivityRecord,
  AppointmentSlot,
  AppointmentUpdateRequest,
  HomeOrderDetail,
  MobileOrderStatus,
  ProgressUpdate,
  SlotRequest,
  TicketDetails,
  TicketQuery,
} from '@/services/types/activity';

/**
 * Required in full for order detail, progress and the acceptance form; orderPostponeAppointment
 * takes it as Partial, so there the number may be left out.
 */
type Reference = { referenceNumber: string };

/** Order and ticket tracking, home order progress, appointments. */
export const activityApi = {
  getActivityTracking: get('getActivityTracking'),
  // Written out by hand because it needs getCustomTimeOut, which the get helper's form does not
  // name. The query goes through unchanged, and the list sits under records inside the answer.
  getQuasorActivityTracking: (query: ActivityQuery) =>
    httpService.getCustomTimeOut<Answer<{ records: ActivityRecord[] }>>(endpoints.getQuasorActivityTracking, query),
  getActivityRequestDetail: get<Answer<TicketDetails>, TicketQuery>('getActivityRequestDetail'),
  getMobileTransactionStatus: post('getMobileTransStatus'),
  getQuasorMobileTransactionStatus: post<
    Answer<{ PortalMessage: MobileOrderStatus }>,
    { idNo?: string | null; trxId: string }
  >('getQuasorMobileTransStatus'),
  getHomeOrderDetail: get<Answer<HomeOrderDetail>, Reference>('getHomeOrderDetail'),
  getHomeOrderProgress: get<Answer<{ progressUpdateList: ProgressUpdate[] }>, Reference>('getHomeOrderProgress'),
  /** The bare body: a PDF in base64. */
  getOrbelForceAcceptanceForm: get<string, Reference>('getOrbelForceAcceptanceForm'),
  retrieveAppointmentSlots: post<CapitalAnswer<{ AppointmentSlot?: AppointmentSlot[] } | undefined>, SlotRequest>(
    'retrieveAppointmentSlots',
  ),
  submitAppointmentDate: post<CapitalAnswer, AppointmentUpdateRequest>('submitAppointmentDate'),
  orderCancellAppointment: post<CapitalAnswer, AppointmentUpdateRequest>('orderCancellAppointment'),
  /** The bare body. */
  orderPostponeAppointment: get<boolean, Partial<Reference>>('orderPostponeAppointment'),
};
