import type { Answer, CapitalAnswer, EitherAnswer } from '@/services/answers';
import { post } from '@/services/operation';
import type {
  AddMemberRequest,
  AvailableNumbers,
  NumberQuery,
  Reservation,
  ReservationRequest,
} from '@/services/types/mobileLines';

/** 5G supplementary lines. */
export const addSupplementaryApi = {
  request5gSuppLinesAvailableNumber: post<Answer<AvailableNumbers>, NumberQuery>('request5gSuppLinesAvailableNumber'),
  reserve5gSuppLinesAvailableNumber: post<EitherAnswer<Reservation>, ReservationRequest>(
    'reserve5gSuppLinesAvailableNumber',
  ),
  addMemberSupplementary: post<CapitalAnswer, AddMemberRequest>('addMemberSupplementary'),
};
